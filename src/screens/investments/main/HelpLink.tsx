import { StyleSheet } from 'react-native';

import { TextView, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { text: string; onPress: () => void; testID: string };

/** A common question, as a link to its answer. */
export const HelpLink = ({ text, onPress, testID }: Props) => (
  <Touchable hitSlop={{ top: 16 }} onPress={onPress} style={styles.link} testID={testID}>
    <TextView medium size={FontSizes.ten} color={Colors.white} text={text} />
    <Zivu name="help" size={16} color={Colors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4, minHeight: 28 },
});
