import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, MyButton } from '@/components';
import { NewBeneficiaryModes } from '@/constants/NewBeneficiaryModes';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';

import type { TransferScreenProps } from '../TransferStackParams';
import { DestinationField } from '../transfer/DestinationField';
import { useEndInSight } from '../transfer/useEndInSight';
import { useTypedDestination } from '../transfer/useTypedDestination';
import { identifyNewContact } from './identifyNewContact';
import { newContactConfirmation } from './newContactConfirmation';

/** Saves a contact by CBU, CVU or alias. */
export function NewBeneficiaryScreen({ navigation, route }: TransferScreenProps<'NewBeneficiaryScreen'>) {
  const { currencyCode: currency, mode = NewBeneficiaryModes.ADD_BENEFICIARY } = route.params;
  const accounts = useStore((state) => state.app.accounts);
  const endInSight = useEndInSight();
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
    <ContainerParent loading={loading} testID="NewBeneficiaryScreen">
      <BorderRadiusCard>
        <ScrollView
          {...endInSight}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <DestinationField
            destination={destination}
            onSubmit={() => void validate()}
            testID="NewBeneficiaryScreen.inputCBU"
          />
        </ScrollView>
        <View style={styles.button}>
          <MyButton
            label={getText('validate')}
            disabled={!isValid}
            onPressButton={() => void validate()}
            testID="NewBeneficiaryScreen.buttonValidate"
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingTop: 32 },
  button: { paddingHorizontal: 16, paddingBottom: 16 },
});
