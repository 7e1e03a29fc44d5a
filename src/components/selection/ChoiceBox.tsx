import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { BodyText } from '@/components/texts/BodyText';
import { Title } from '@/components/texts/Title';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';

type Props = {
  label: string;
  /** The current choice. */
  text: string;
  /** Whether the sheet with the options is open. */
  open: boolean;
  onPress: () => void;
  testID?: string;
};

/**
 * A choice under its label. A press opens a sheet to change it. New code takes this one, not `DropDown` or
 * `SelectButton`.
 */
export const ChoiceBox = ({ label, text, open, onPress, testID }: Props) => (
  <View style={styles.choice}>
    <Title text={label} />
    <Touchable
      accessibilityLabel={`${label}: ${text}`}
      aria-expanded={open}
      onPress={onPress}
      style={styles.box}
      testID={testID}
    >
      <BodyText text={text} style={styles.text} />
      <Zivu name={open ? 'chevron-up' : 'chevron-down'} size={24} color={Colors.mineShaft} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  choice: { gap: 8 },
  box: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  text: { flex: 1 },
});
