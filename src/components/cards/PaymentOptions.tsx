import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { BodyText } from '@/components/texts/BodyText';
import { Title } from '@/components/texts/Title';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

type Props = {
  title?: string;
  description?: string | undefined;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
};

/** A row that leads to one way to pay a card's statement. Only older pages use it. */
export function PaymentOptions({ title = '', description, onPress = noop, disabled = false, testID }: Props) {
  const colorOf = (color: string) => (disabled ? Colors.lightGray : color);
  return (
    <Touchable disabled={disabled} onPress={onPress} style={styles.row} testID={testID}>
      <View style={styles.words}>
        <Title color={colorOf(Colors.dodgerBlue)} text={title} />
        {description ? <BodyText color={colorOf(Colors.mineShaft)} text={description} /> : null}
      </View>
      <Zivu name="chevron-right" size={24} color={colorOf(Colors.mineShaft)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 77, paddingVertical: 12 },
  words: { flex: 1 },
});
