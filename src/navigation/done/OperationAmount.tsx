import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { fittingSize } from '@/components/inputs/fittingSize';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type OperationAmountProps = {
  amount: number | undefined;
  sign: string;
  /** What stands beside it on the narrowest place. */
  beside: number;
};

/** The most that the system's letter size enlarges figures as large as these. */
const MOST_ENLARGED = 1.3;

/** How much it was, in one piece: a large sum takes smaller figures. */
export function OperationAmount({ amount, sign, beside }: OperationAmountProps) {
  const { width, fontScale } = useWindowDimensions();
  const figures = Formatter.currency(amount, '', 2);
  const signRoom = 8 + sign.length * FontSizes.fontSubTitle;
  const room = (width - beside - signRoom) / Math.min(fontScale, MOST_ENLARGED);
  const letters = { semiBold: true, color: Colors.mineShaft, maxFontSizeMultiplier: MOST_ENLARGED };
  return (
    <View style={styles.amount} accessible>
      <TextView {...letters} size={FontSizes.fontSubTitle} text={sign} />
      <TextView
        {...letters}
        lines={1}
        size={fittingSize(figures, room, FontSizes.thirtyTwo)}
        text={figures}
      />
    </View>
  );
}

const styles = StyleSheet.create({ amount: { flexDirection: 'row', alignItems: 'baseline', gap: 8 } });
