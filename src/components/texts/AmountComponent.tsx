import { View } from 'react-native';

import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { TextView } from './TextView';

type Props = {
  amount?: number | undefined;
  symbol?: string | undefined;
  hidden?: boolean | undefined;
  fontSize?: number | undefined;
  fontColor?: string | undefined;
  bold?: boolean | undefined;
};

/** An amount of money: $ 1.234,56 */
export function AmountComponent({
  amount,
  symbol,
  hidden = false,
  fontSize,
  fontColor = Colors.black,
  bold = false,
}: Props) {
  const text = Formatter.currencyWithSpace(amount, symbol, 2);
  return (
    <View>
      <TextView text={text} hidden={hidden} size={fontSize} color={fontColor} bold={bold} />
    </View>
  );
}
