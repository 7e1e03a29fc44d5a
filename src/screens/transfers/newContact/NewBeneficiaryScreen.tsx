import { useState } from 'react';
import { Keyboard } from 'react-native';

import { FieldPage } from '@/components';
import { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';

import type { TransferScreenProps } from '../TransferStackParams';
import { DestinationField } from '../transfer/DestinationField';
import { useTypedDestination } from '../transfer/useTypedDestination';
import { identifyNewContact } from './identifyNewContact';
import { newContactConfirmation } from './newContactConfirmation';

/** Saves a contact by CBU, CVU or alias. */
export function NewBeneficiaryScreen({ navigation, route }: TransferScreenProps<'NewBeneficiaryScreen'>) {
  const { currencyCode: currency, mode = NewBeneficiaryModes.ADD_BENEFICIARY } = route.params;
  const accounts = useStore((state) => state.app.accounts);
  const [loading, setLoading] = useState(false);
  const destination = useTypedDestination();
  const { text, isValid } = destination;

  async function validate() {
    if (!isValid) return;
    Keyboard.dismiss();
    setLoading(true);
    const typed = { text, currency, accounts };
    const beneficiary = await identifyNewContact(typed);
    setLoading(false);
    if (typeof beneficiary === 'string') return destination.refuse(beneficiary);
    navigation.navigate('ConfirmScreen', {
      dataScreen: newContactConfirmation({ ...typed, beneficiary, mode, navigation }),
    });
  }

  return (
    <FieldPage
      loading={loading}
      button={{
        label: getText('validate'),
        disabled: !isValid,
        onPress: () => void validate(),
        testID: 'NewBeneficiaryScreen.buttonValidate',
      }}
      testID="NewBeneficiaryScreen"
    >
      <DestinationField
        destination={destination}
        onSubmit={() => void validate()}
        testID="NewBeneficiaryScreen.inputCBU"
      />
    </FieldPage>
  );
}
