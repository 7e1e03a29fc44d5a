import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { ListItem2, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import type { TransferDestination } from '@/services/TransferService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { bankDidi } from '@/utils/bankDidi';

type Props = {
  account: TransferDestination;
  onPress?: () => void;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A row for an account to send money to: its bank, its currency, and its alias or CBU. */
export function ContactAccountRow({ account, onPress, right, style }: Props) {
  const { alias, bank, cbu, currency, logoName } = account;
  const details = [getText(`currencies2.${currency}`) ?? currency, alias || cbu];
  return (
    <ListItem2
      title={bank}
      subtitle={details.filter(Boolean).join(' · ')}
      subtitleStyle={{ fontSize: FontSizes.fontMin, lineHeight: 16, color: Colors.newGray }}
      left={<Zivu name={bankDidi(logoName)} size={40} />}
      right={right}
      onPress={onPress}
      style={style}
      testID={alias || cbu}
    />
  );
}
