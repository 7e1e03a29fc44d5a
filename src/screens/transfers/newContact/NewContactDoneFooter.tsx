import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MyButton, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { resetTo } from '@/navigation/resetTo';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferDestination } from '@/services/TransferService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { capitalizeWords } from '@/utils/texts';

import { ContactAccountRow } from '../contacts/ContactAccountRow';

type Props = {
  /** Pays a transfer that follows at once. Nothing when the customer has none in that currency. */
  originAccount: SavingAccount | undefined;
  destinationAccount: TransferDestination;
};

/** Who was saved, and the way to send them money. */
export function NewContactDoneFooter({ originAccount, destinationAccount: destination }: Props) {
  const navigation = useNavigation();
  const leave = () =>
    resetTo(navigation, [
      { name: 'HomeStack' },
      { name: 'TransferStack', params: { screen: 'TransfersHomeScreen' } },
    ]);
  const pay = () =>
    navigation.navigate('TransferStack', {
      screen: 'TransferScreen',
      params: { destination, originAccount, scheduledTransfer: false },
    });

  return (
    <>
      <TextView
        size={FontSizes.fontSubTitle}
        color={Colors.newGray}
        text={getText('transfers.doneFooter.scheduledTo')}
      />
      <TextView bold color={Colors.mineShaft} text={capitalizeWords(destination.contactName)} />
      <ContactAccountRow account={destination} style={styles.account} />
      <View style={styles.buttons}>
        <MyButton
          inverted
          fullWidth={false}
          label={getText('back')}
          onPressButton={leave}
          styles={styles.button}
          testID="NewContactDoneFooter.back"
        />
        <MyButton
          fullWidth={false}
          label={getText('transfers.tranfer')}
          onPressButton={pay}
          styles={styles.button}
          testID="NewContactDoneFooter.transfer"
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  account: { marginTop: 12, borderWidth: 1, borderColor: Colors.borderGrey },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, marginTop: 16 },
  button: { flexGrow: 1, flexBasis: 136 },
});
