import { StyleSheet } from 'react-native';

import { AppPicture, BodyText, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** A button that looks like a search field, and opens the page to search for companies. */
export const OpenSearchBox = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.box} testID="OpenSearchBox">
    <AppPicture name="ic_search" size={18} tintColor={Colors.warmGray} />
    <BodyText color={Colors.newGray} text={getText('payments.pmc.searchPlaceholder')} style={styles.text} />
  </Touchable>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.grayAlto,
    backgroundColor: Colors.white,
  },
  text: { flex: 1 },
});
