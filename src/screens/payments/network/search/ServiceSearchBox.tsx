import { StyleSheet, View } from 'react-native';

import { SearchBox, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { text: string; onChange: (text: string) => void };

/** The search field for companies and categories. */
export const ServiceSearchBox = ({ text, onChange }: Props) => (
  <View style={styles.box}>
    <SearchBox
      autoFocus
      autoCorrect={false}
      placeholder={getText('payments.pmc.searchPlaceholder')}
      placeholderTextColor={Colors.newGray}
      value={text}
      onChangeText={onChange}
      style={styles.field}
      testID="ServiceSearchBox"
    />
    {text ? (
      <Touchable
        accessibilityLabel={getText('payments.pmc.spoken.clearSearch')}
        onPress={() => onChange('')}
        style={styles.clear}
      >
        <Zivu name="closeDidi" size={20} stroke={Colors.mineShaft} />
      </Touchable>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  box: { borderRadius: 8, backgroundColor: Colors.white },
  field: { paddingRight: 32 },
  clear: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 48,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
