import { StyleSheet, View } from 'react-native';

import { SecondLine, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { PaleGround } from './PaleGround';

type Props = {
  label: string;
  amount: string;
  color?: string;
  size?: number;
  /** Whether the figure and its text are aligned to the right, also where it has a row of its own. */
  right?: boolean;
};

/** An amount under its name. */
export const Figure = ({
  label,
  amount,
  color = Colors.mineShaft,
  size = FontSizes.fontSubTitle,
  right = false,
}: Props) => (
  <View accessible style={[styles.figure, right && styles.right]}>
    <SecondLine text={label} />
    <PaleGround color={color}>
      <TextView semiBold size={size} color={color} text={amount} />
    </PaleGround>
  </View>
);

const styles = StyleSheet.create({
  figure: { justifyContent: 'space-between' },
  right: { flexGrow: 1, alignItems: 'flex-end' },
});
