import { View } from 'react-native';

import { AmountComponent, SecondLine } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { title: string; account: number };

export const FixedTermsHeaderAmount = ({ title, account }: Props) => (
  <View accessible>
    <SecondLine color={Colors.white} text={title} />
    <AmountComponent bold amount={account} fontColor={Colors.white} fontSize={FontSizes.fontTitle} />
  </View>
);
