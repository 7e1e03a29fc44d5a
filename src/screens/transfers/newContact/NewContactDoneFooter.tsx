import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { BodyText, ButtonPair, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferDestination } from '@/services/TransferService.types';
import { Colors } from '@/theme/Colors';
import { capitalizeWords } from '@/utils/texts';

import { ContactAccountRow } from '../contacts/ContactAccountRow';
import { showTransfersHome } from '../showTransfersHome';

type Props = {
  /** The account that would pay a transfer to the contact; `undefined` when the customer has none in that currency. */
  originAccount: SavingAccount | undefined;
  destinationAccount: TransferDestination;
};

/** The contact that was just saved, with a button to send them money. */
export function NewContactDoneFooter({ originAccount, destinationAccount: destination }: Props) {
  const navigation = useNavigation();
  const pay = () =>
    navigation.navigate('TransferStack', {
      screen: 'TransferScreen',
      params: { destination, originAccount, scheduledTransfer: false },
    });

  return (
    <>
      <BodyText color={Colors.newGray} text={getText('transfers.doneFooter.scheduledTo')} />
      <TextView bold color={Colors.mineShaft} text={capitalizeWords(destination.contactName)} />
      <ContactAccountRow account={destination} style={styles.account} />
      <ButtonPair
        buttons={[
          {
            inverted: true,
            label: getText('back'),
            onPressButton: () => showTransfersHome(navigation),
            testID: 'NewContactDoneFooter.back',
          },
          {
            label: getText('transfers.tranfer'),
            onPressButton: pay,
            testID: 'NewContactDoneFooter.transfer',
          },
        ]}
        style={styles.buttons}
      />
    </>
  );
}

const styles = StyleSheet.create({
  account: { marginTop: 12, borderWidth: 1, borderColor: Colors.borderGrey },
  buttons: { marginTop: 24 },
});
