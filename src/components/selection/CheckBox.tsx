import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { Colors } from '@/theme/Colors';

type Props = {
  isChecked: boolean;
  onClick: () => void;
  /** What one agrees to or chooses with it: the box has no words of its own. */
  accessibilityLabel: string;
  size?: number | undefined;
  circle?: boolean | undefined;
  rounded?: boolean | undefined;
  /** Keeps the frame grey also when checked. */
  colorGrayCircleNoCheck?: boolean | undefined;
  testID?: string | undefined;
};

/** A box to tick. Its owner flips it. */
export function CheckBox({
  isChecked,
  onClick,
  accessibilityLabel,
  size = 16,
  circle = false,
  rounded = false,
  colorGrayCircleNoCheck = false,
  testID = 'checkBox',
}: Props) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      hitSlop={(44 - size) / 2}
      onPress={onClick}
      testID={testID}
    >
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
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
});
