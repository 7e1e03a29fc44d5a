import { StyleSheet, View } from 'react-native';

import { spokenAmount } from '@/components/inputs/spokenAmount';
import { Figures } from '@/components/texts/Figures';
import { mostEnlarged } from '@/components/texts/mostEnlarged';
import { spokenAs } from '@/components/texts/spokenAs';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type OperationAmountProps = {
  amount: number | undefined;
  sign: string;
  /** Width that margins and other elements take from the amount's line. */
  beside: number;
};

/** The amount of the finished operation. */
export function OperationAmount({ amount, sign, beside }: OperationAmountProps) {
  const figures = Formatter.currency(amount, '', 2);
  const signRoom = 8 + sign.length * FontSizes.fontSubTitle;
  const letters = { semiBold: true, color: Colors.mineShaft, maxFontSizeMultiplier: mostEnlarged };
  return (
    <View accessible {...spokenAs(spokenAmount(figures, sign))} style={styles.amount}>
      <TextView {...letters} size={FontSizes.fontSubTitle} text={sign} />
      <Figures {...letters} size={FontSizes.thirtyTwo} text={figures} beside={beside + signRoom} />
    </View>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: 'row', alignItems: 'baseline', gap: 8 } });
