import { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import { useStore } from '@/store/useStore';

import type { TransferScreenProps } from '../TransferStackParams';
import { DestinationPage } from '../transfer/DestinationPage';
import { identifyNewContact } from './identifyNewContact';
import { newContactConfirmation } from './newContactConfirmation';

/** The page on which customers add a contact by CBU, CVU or alias. */
export function NewBeneficiaryScreen({ navigation, route }: TransferScreenProps<'NewBeneficiaryScreen'>) {
  const { currencyCode: currency, mode = NewBeneficiaryModes.ADD_BENEFICIARY, account } = route.params;
  const accounts = useStore((state) => state.app.accounts);
  return (
    <DestinationPage
      identify={(text) => identifyNewContact({ text, currency, accounts })}
      onIdentified={(beneficiary, text) =>
        navigation.navigate('ConfirmScreen', {
          dataScreen: newContactConfirmation({
            text,
            currency,
            accounts,
            beneficiary,
            mode,
            account,
            navigation,
          }),
        })
      }
      testID="NewBeneficiaryScreen"
      fieldTestID="NewBeneficiaryScreen.inputCBU"
    />
  );
}
