import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';

import { BodyText, DropDown, Heading } from '@/components';
import { openKeyboard } from '@/components/inputs/openKeyboard';
import { modalsGone } from '@/components/modals/openModals';
import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { accountIn } from '@/store/accountIn';
import { useStore } from '@/store/useStore';

import type { TransferScreenProps } from '../TransferStackParams';
import { DestinationPage } from './DestinationPage';
import { identifyDestination } from './identifyDestination';

const currencies = [
  { code: EnumCurrency.ARS, name: getText('currencies.pesos') },
  { code: EnumCurrency.USD, name: getText('currencies.dolars') },
];

/** The page that asks for a destination that isn't a contact, and for the currency. */
export function InputContactInformationScreen({
  navigation,
  route,
}: TransferScreenProps<'InputContactInformationScreen'>) {
  const { contacts, scheduledTransfer = false } = route.params;
  const accounts = useStore((state) => state.app.accounts);
  const field = useRef<TextInputInstance>(null);
  const [currency, setCurrency] = useState<EnumCurrency>(EnumCurrency.ARS);

  /** Waits until the list of currencies has gone, because that moves the focus back to the currency. */
  async function focusField() {
    await modalsGone();
    openKeyboard(field.current);
  }

  return (
    <DestinationPage
      ref={field}
      identify={(text) => identifyDestination({ text, currency, contacts, accounts })}
      onIdentified={(found) =>
        navigation.push('ConfirmContactInformationScreen', { ...found, scheduledTransfer })
      }
      testID="InputContactInformationScreen"
      fieldTestID="InputContactInformationScreen.inputInformation"
    >
      <Heading align="center" text={getText('transfers.youAreGoingToTransfer')} />
      <DropDown
        items={currencies.filter(({ code }) => accountIn(code, accounts))}
        renderItem={({ name }) => <BodyText medium text={name} />}
        onSelectItem={({ code }) => setCurrency(code)}
        onClose={() => void focusField()}
        style={styles.currency}
        testID="DropDownCurrencySelector"
      />
    </DestinationPage>
  );
}

const styles = StyleSheet.create({
  currency: { width: 160, marginTop: 16, marginBottom: 32 },
});
