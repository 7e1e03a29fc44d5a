import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, Heading, MyButton, TextInput } from '@/components';
import { useEmailCheck } from '@/components/inputs/useEmailCheck';
import { modalsGone } from '@/components/modals/openModals';
import { getText } from '@/i18n/getText';
import { ask } from '@/utils/ask';
import { removeNumbers } from '@/utils/texts';
import { validateEmail } from '@/utils/validators';

import type { WOCScreenProps } from './WOCStackParams';

const DNI_LENGTH = 8;

const fields = [
  { name: 'firstName', autoCapitalize: 'words', clean: removeNumbers },
  { name: 'lastName', autoCapitalize: 'words', clean: (text: string) => text },
  { name: 'dni', digits: DNI_LENGTH, clean: (text: string) => text },
  { name: 'email', keyboardType: 'email-address', clean: (text: string) => text.trim() },
] as const;

/** The form for a new contact, who is to withdraw the cash. */
export function WOCAddBeneficiaryScreen({ navigation }: WOCScreenProps<'WOCAddBeneficiaryScreen'>) {
  const [typed, setTyped] = useState({ firstName: '', lastName: '', dni: '', email: '' });
  const { dni, email } = typed;
  const emailCheck = useEmailCheck(email);
  const [name, lastName] = [typed.firstName.trim(), typed.lastName.trim()];
  const isDniWhole = dni.length === DNI_LENGTH;
  const isComplete = name && lastName && isDniWhole && validateEmail(email);
  // Nothing else would tell why the button stays disabled: many old people's documents have seven digits.
  const dniCheck = { errorMessage: email && !isDniWhole ? getText('WOC.dniTooShort') : '' };

  async function explain() {
    Keyboard.dismiss();
    const isReady = await ask({
      title: getText('WOC.howToExtract'),
      // An address can't be changed later, and whoever reads its mails gets the PIN.
      text: `${getText('WOC.email')}: ${email}\n\n${getText('WOC.extractionInfo')}`,
      yes: getText('WOC.ready'),
      withoutNo: true,
    });
    if (!isReady) return;
    const beneficiary = { name, lastName, documentNumber: dni, documentType: 'DNI', email, active: true };
    await modalsGone();
    navigation.navigate('WOCMoneyInputScreen', { beneficiary, saveBeneficiary: true });
  }

  return (
    <ContainerParent testID="WOCAddBeneficiaryScreen">
      <BorderRadiusCard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
          <Heading align="center" text={getText('WOC.extractionQuestion')} />
          {fields.map(({ name: field, clean, ...kind }, index) => (
            <TextInput
              key={field}
              {...kind}
              autoFocus={index === 0}
              autoComplete="off"
              label={getText(`WOC.${field}`)}
              placeholder={getText(`WOC.${field}`)}
              value={typed[field]}
              {...(field === 'dni' && dniCheck)}
              {...(field === 'email' && emailCheck)}
              onChange={(text) => setTyped({ ...typed, [field]: clean(text) })}
              testID={`WOCAddBeneficiaryScreen.${field}`}
            />
          ))}
        </ScrollView>
        <View style={styles.button}>
          <MyButton
            label={getText('continue')}
            disabled={!isComplete}
            onPressButton={() => void explain()}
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
