import { View } from 'react-native';

import { ListItem2 } from '@/components';
import type { TransferContact } from '@/services/ContactsService.types';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { bankDidi } from '@/utils/bankDidi';

import { countAccounts } from '../contacts/countAccounts';
import { BankLogoStack } from './BankLogoStack';

type Props = {
  /** The contact that stands for the customer and holds their accounts at other banks. */
  ownUserAccounts: TransferContact;
  onPress: () => void;
};

export function OwnAccountsCard({ ownUserAccounts, onPress }: Props) {
  const { firstName, lastName } = SessionStore.user;
  return (
    <View style={GlobalStyles.card}>
      <ListItem2
        title={`${firstName} ${lastName}`}
        subtitle={countAccounts(ownUserAccounts)}
        subtitleStyle={{ fontSize: FontSizes.fontMin, lineHeight: 16, color: Colors.newGray }}
        right={<BankLogoStack itemList={ownUserAccounts.subAccounts.map((own) => bankDidi(own.logoName))} />}
        onPress={onPress}
        testID="OwnAccountsCard"
      />
    </View>
  );
}
