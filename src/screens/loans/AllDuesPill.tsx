import { StyleSheet } from 'react-native';

import { BodyText, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** Opens the list of installments. */
export const AllDuesPill = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} hitSlop={6} style={styles.pill}>
    <BodyText medium text={getText('loans.allDues')} />
    <Zivu name="chevron-down" size={16} color={Colors.mineShaft} />
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    minHeight: 32,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: Colors.borderGrey,
  },
});
