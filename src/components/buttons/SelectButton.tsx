import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { Touchable } from './Touchable';

type Props = {
  /** The current choice. */
  text?: string | undefined;
  /** The field's caption, and its placeholder while nothing is chosen. */
  label: string;
  onPress: () => void;
  styles?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

/** A button that looks like a form field and opens a list to choose from. New code takes `ChoiceBox`. */
export function SelectButton({ text = '', label, onPress, styles: ownStyle, testID }: Props) {
  return (
    <Touchable
      accessibilityLabel={text ? `${label}: ${text}` : label}
      onPress={onPress}
      testID={testID}
      style={[styles.field, ownStyle]}
    >
      {text ? <TextView text={label} size={FontSizes.fontMin} color={Colors.warmGray} /> : null}
      <View style={styles.row}>
        <View style={styles.text}>
          <BodyText medium lines={1} text={text || label} />
        </View>
        <Zivu name="arrowDown1" color={Colors.mineShaft} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    alignSelf: 'stretch',
    minHeight: 44,
    justifyContent: 'flex-end',
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(0, 0, 0, 0.07)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
