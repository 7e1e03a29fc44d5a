import { StyleSheet, View } from 'react-native';

import { Zivu } from '@/components/drawings/Zivu';
import { Colors } from '@/theme/Colors';

export type TickBoxProps = {
  isChecked: boolean;
  size?: number | undefined;
  circle?: boolean | undefined;
  rounded?: boolean | undefined;
  /** Whether the frame stays grey when checked. */
  colorGrayCircleNoCheck?: boolean | undefined;
};

/** The box of a `CheckBox` without its own press, for a row that is pressed as a whole. */
export const TickBox = ({
  isChecked,
  size = 16,
  circle = false,
  rounded = false,
  colorGrayCircleNoCheck = false,
}: TickBoxProps) => (
  <View
    style={[
      styles.box,
      {
        width: size,
        height: size,
        borderRadius: circle ? size / 2 : rounded ? 2 : 0,
        borderColor: isChecked && !colorGrayCircleNoCheck ? Colors.turquoiseGreen : Colors.grayAlto,
        backgroundColor: isChecked ? Colors.turquoiseGreen : Colors.white,
      },
    ]}
  >
    {isChecked ? <Zivu name="check" size={size - 2} color={Colors.white} /> : null}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
