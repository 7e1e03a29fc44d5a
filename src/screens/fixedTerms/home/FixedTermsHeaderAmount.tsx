import { View } from 'react-native';

import { SecondLine, TextView } from '@/components';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = { title: string; account: number | undefined };

export function FixedTermsHeaderAmount({ title, account }: Props) {
  const mask = useAmountMask();
  return (
    <View accessible>
      <SecondLine color={Colors.white} text={title} />
      <TextView
        bold
        size={FontSizes.fontTitle}
        color={Colors.white}
        text={mask(account === undefined ? '-' : Formatter.currencyWithSpace(account, undefined, 2))}
      />
    </View>
  );
}
