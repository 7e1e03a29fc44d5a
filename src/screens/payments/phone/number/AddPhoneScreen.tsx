import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { BodyText, FieldPage, MyButton, PageInput, SecondLine } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';

import type { ChargePhoneScreenProps } from '../ChargePhoneStackParams';
import { useCharge } from '../charge/useCharge';
import { isPhoneNumber } from '../isPhoneNumber';
import { localNumber } from '../localNumber';
import { TopUpAmountSheet } from '../sheets/TopUpAmountSheet';
import { TopUpProviderSheet } from '../sheets/TopUpProviderSheet';
import { addConfirmation } from './addConfirmation';
import { ProviderButton } from './ProviderButton';

/** The page that asks for a phone number: to top it up, to save it, or to correct a saved one. */
export function AddPhoneScreen({ navigation, route: { params } }: ChargePhoneScreenProps<'AddPhoneScreen'>) {
  const { phoneOwnerFullName } = params;
  const [provider, setProvider] = useState(params.provider);
  const [phoneNumber, setPhoneNumber] = useState(params.phoneNumber ?? '');
  const [error, setError] = useState('');
  const sheets = useSheets<'provider' | 'amount'>();
  const charge = useCharge(navigation);

  function change(text: string) {
    setPhoneNumber(localNumber(text)); // one copied from a chat begins with the country code
    setError('');
  }
  function goOn() {
    if (!isPhoneNumber(phoneNumber)) return setError(getText('chargePhone.invalidPhoneNumber'));
    Keyboard.dismiss();
    if (params.purpose === 'charge') sheets.show('amount');
    else if (params.purpose === 'add')
      navigation.navigate('ConfirmScreen', {
        title: getText('chargePhone.addNewPhone'),
        dataScreen: addConfirmation({ phoneNumber, provider }, navigation),
      });
    else
      navigation.popTo('EditContact', {
        contact: params.contact,
        newPhoneNumber: phoneNumber,
        newProvider: provider,
      });
  }
  function chooseProvider(chosen: string) {
    setProvider(chosen);
    sheets.close();
  }

  return (
    <>
      <FieldPage
        foot={
          <MyButton
            label={getText(params.purpose === 'edit' ? 'chargePhone.applyLabel' : 'continue')}
            disabled={phoneNumber === ''}
            onPressButton={goOn}
            testID="AddPhoneScreen.buttonContinue"
          />
        }
        testID="AddPhoneScreen"
      >
        <ProviderButton provider={provider} onPress={() => sheets.show('provider')} />
        <BodyText align="center" text={getText('chargePhone.areaCode')} style={styles.label} />
        <PageInput
          autoFocus
          digits={15} // with ten, a number typed with 0 or 15 would look valid
          placeholder={getText('chargePhone.phoneNumber')}
          value={phoneNumber}
          onChange={change}
          onSubmitEditing={goOn}
          errorMessage={error}
          testID="AddPhoneScreen.inputNumber"
        />
        <SecondLine align="center" text={getText('chargePhone.examplePhoneNumber')} />
      </FieldPage>
      <TopUpProviderSheet
        {...sheets.of('provider')}
        title={getText('chargePhone.companyModal.title')}
        selectedCompany={provider}
        onPressCompany={chooseProvider}
      />
      {params.purpose === 'charge' ? (
        <TopUpAmountSheet
          {...sheets.of('amount')}
          phoneNumber={phoneNumber}
          provider={provider}
          onSelectAmount={(amount) =>
            sheets.closeThen(() => charge({ phoneNumber, provider, phoneOwnerFullName }, amount))
          }
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 24 },
});
