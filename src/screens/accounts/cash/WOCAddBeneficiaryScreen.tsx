import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, MyButton, TextInput, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';
import { removeNumbers } from '@/utils/texts';
import { validateEmail } from '@/utils/validators';
import { timeout } from '@/utils/wait';

import type { WOCScreenProps } from './WOCStackParams';

const DNI_LENGTH = 8;

/** Who is to take out the cash, when it is somebody new. */
export function WOCAddBeneficiaryScreen({ navigation, route }: WOCScreenProps<'WOCAddBeneficiaryScreen'>) {
  const { account } = route.params;
  const [name, setName] = useState('');
  const [lastName, setLastName] = useState('');
  const [dni, setDni] = useState('');
  const [email, setEmail] = useState('');
  const isComplete =
    name.trim() !== '' && lastName.trim() !== '' && dni.length === DNI_LENGTH && validateEmail(email);

  async function goOn() {
    const beneficiary = {
      name: name.trim(),
      lastName: lastName.trim(),
      documentNumber: dni,
      documentType: 'DNI',
      email,
      active: true,
    };
    await timeout(500);
    navigation.navigate('WOCMoneyInputScreen', { beneficiary, account, saveBeneficiary: true });
  }
  function explain() {
    Keyboard.dismiss();
    Message.current?.show(
      getText('WOC.howToExtract'),
      getText('WOC.extractionInfo'),
      noop,
      () => void goOn(),
      true,
      getText('WOC.ready'),
    );
  }

  return (
    <ContainerParent testID="WOCAddBeneficiaryScreen">
      <BorderRadiusCard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <TextView
            semiBold
            align="center"
            color={Colors.mineShaft}
            text={getText('WOC.extractionQuestion')}
          />
          <TextInput
            autoFocus
            autoCapitalize="words"
            autoComplete="off"
            label={getText('WOC.firstName')}
            placeholder={getText('WOC.firstName')}
            value={name}
            onChange={(text) => setName(removeNumbers(text))}
            testID="WOCAddBeneficiaryScreen.name"
          />
          <TextInput
            autoCapitalize="words"
            autoComplete="off"
            label={getText('WOC.lastName')}
            placeholder={getText('WOC.lastName')}
            value={lastName}
            onChange={setLastName}
            testID="WOCAddBeneficiaryScreen.lastName"
          />
          <TextInput
            keyboardType="number-pad"
            autoComplete="off"
            label={getText('WOC.dni')}
            placeholder={getText('WOC.dni')}
            value={dni}
            onChange={(text) => setDni(text.replace(/\D/g, '').slice(0, DNI_LENGTH))}
            testID="WOCAddBeneficiaryScreen.dni"
          />
          <TextInput
            keyboardType="email-address"
            autoComplete="off"
            label={getText('WOC.email')}
            placeholder={getText('WOC.email')}
            value={email}
            onChange={(text) => setEmail(text.trim())}
            testID="WOCAddBeneficiaryScreen.email"
          />
        </ScrollView>
        <View style={styles.button}>
          <MyButton
            label={getText('continue')}
            disabled={!isComplete}
            onPressButton={explain}
            testID="WOCAddBeneficiaryScreen.continue"
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16, padding: 16, paddingTop: 24 },
  button: { paddingHorizontal: 16, paddingBottom: 16 },
});
