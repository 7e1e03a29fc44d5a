import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInputInstance, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, DropDown, MyButton, TextInput, TextView } from '@/components';
import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { paste } from '@/platform/clipboard';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { isCBU } from '@/utils/isCBU';
import { validateAlias } from '@/utils/validators';
import { timeout } from '@/utils/wait';

import type { TransferScreenProps } from '../TransferStackParams';
import { identifyDestination } from './identifyDestination';

const currencies = [
  { code: EnumCurrency.ARS, name: getText('currencies.pesos') },
  { code: EnumCurrency.USD, name: getText('currencies.dolars') },
];

/** No further letter makes a destination of it. */
const isHopeless = (text: string) => !/^(?:[a-z\d.-]{0,20}|\d{0,22})$/i.test(text);

/** Where a CBU, CVU or alias is typed. */
export function InputContactInformationScreen({
  navigation,
  route,
}: TransferScreenProps<'InputContactInformationScreen'>) {
  const { contacts, scheduledTransfer = false } = route.params;
  const accounts = useStore((state) => state.app.accounts);
  const field = useRef<TextInputInstance>(null);
  const [currency, setCurrency] = useState<EnumCurrency>(EnumCurrency.ARS);
  const [text, setText] = useState('');
  const [error, setError] = useState('');
  const [loading, setLoading] = useState(false);
  const isValid = text !== '' && validateAlias(text);

  function change(newText: string) {
    setText(newText);
    setError(
      isHopeless(newText) ? getText('contact.msgInvalid', { value: isCBU(newText) ? 'CBU' : 'Alias' }) : '',
    );
  }

  function choose({ code }: (typeof currencies)[number]) {
    setCurrency(code);
    // The list that closes gives the focus back to its own box first.
    void timeout(400).then(() => field.current?.focus());
  }

  async function validate() {
    if (!isValid) return;
    Keyboard.dismiss();
    setLoading(true);
    const found = await identifyDestination({ text, currency, contacts, accounts });
    setLoading(false);
    if (found.message !== undefined) return setError(found.message);
    navigation.push('ConfirmContactInformationScreen', { ...found, scheduledTransfer });
  }

  return (
    <ContainerParent loading={loading} testID="InputContactInformationScreen">
      <BorderRadiusCard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          <TextView
            semiBold
            align="center"
            color={Colors.mineShaft}
            text={getText('transfers.youAreGoingToTransfer')}
          />
          <DropDown
            items={currencies}
            renderItem={({ name }) => (
              <TextView medium size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={name} />
            )}
            onSelectItem={choose}
            style={styles.currency}
            testID="DropDownCurrencySelector"
          />
          <TextInput
            ref={field}
            autoFocus
            autoCorrect={false}
            maxLength={22}
            textAlign="center"
            placeholder={getText('transfers.enterCbuCvuAlias')}
            placeholderTextColor={Colors.warmGray}
            value={text}
            onChange={change}
            onSubmitEditing={validate}
            errorMessage={error}
            customErrorMessageStyle={styles.error}
            testID="InputContactInformationScreen.inputInformation"
          />
          <TextView
            medium
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.dodgerBlue}
            text={getText('transfers.pasteTextCopy')}
            onPress={() => void paste().then(change)}
            style={styles.paste}
          />
        </ScrollView>
        <View style={styles.button}>
          <MyButton
            label={getText('validate')}
            disabled={!isValid}
            onPressButton={() => void validate()}
            testID="InputContactInformationScreen.buttonValidate"
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, paddingTop: 32 },
  currency: { alignSelf: 'center', width: 160, marginTop: 16, marginBottom: 32 },
  error: { textAlign: 'center', color: Colors.banelcoRed },
  paste: { alignSelf: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  button: { paddingHorizontal: 16, paddingBottom: 16 },
});
