import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';

import { BodyText, FieldPage, MyButton, PageInput, PasteLink, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { getClient } from '@/services/pmc/getClient';
import { showErrorSheet } from '@/store/showErrorSheet';
import { Colors } from '@/theme/Colors';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { showAddServiceDoneScreen } from '../confirm/showPaymentsDone';
import type { PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';
import { showPaymentError } from '../showPaymentError';
import { subscribe } from '../subscribe';
import { findInvoices } from './findInvoices';
import { OnlyAddServiceCard } from './OnlyAddServiceCard';
import { openBills } from './openBills';

/** A longer number is refused instead of cut: its first digits may be the number of somebody else. */
const LONGEST = 22;

/** The page that asks for the customer's number at a company. */
export function InputServiceIdentificationScreen({
  navigation,
  route,
}: PaymentsPMCScreenProps<'InputServiceIdentificationScreen'>) {
  const { organization } = route.params;
  const [typed, setTyped] = useState('');
  const client_id = typed.trim(); // a pasted number may have a blank around it
  const [onlyAdds, setOnlyAdds] = useState(false);
  const { loading, waitFor } = useLoading();

  const add = () =>
    orderOnce({
      send() {
        const { terminal, ...client } = getClient(); // the network refuses `terminal` for a service that is only saved
        return subscribe({ company: organization, client_id, saves: true, client });
      },
      onRefused: showPaymentError,
      onAccepted: () => showAddServiceDoneScreen(navigation, organization.name),
      place: getText('payments.pmc.service'),
    })(undefined);
  async function pay() {
    const invoices = await whileHere(waitFor(findInvoices(organization, client_id)));
    openBills(navigation, { organization, client_id }, invoices);
  }
  function take(text: string) {
    const isTooLong = text.trim().length > LONGEST;
    setTyped(isTooLong ? '' : text);
    if (isTooLong) showErrorSheet({ subtitle: getText('payments.pmc.errors.B44') });
  }
  function type(text: string) {
    const isPasted = typed === ''; // nobody types a long number at once
    if (isPasted || text.trim().length <= LONGEST) take(text);
  }
  function goOn() {
    Keyboard.dismiss();
    if (onlyAdds) void waitFor(add());
    else pay().catch(showPaymentError);
  }

  return (
    <FieldPage
      loading={loading}
      foot={
        <MyButton
          label={getText('continue')}
          disabled={client_id === ''}
          onPressButton={goOn}
          testID="InputServiceIdentificationScreen.buttonContinue"
        />
      }
      testID="InputServiceIdentificationScreen"
    >
      <BodyText
        align="center"
        color={Colors.newGray}
        text={getText('payments.pmc.selectOrganizationTitle')}
      />
      <TextView bold align="center" color={Colors.mineShaft} text={organization.name} style={styles.name} />
      <PageInput
        autoFocus
        textColor={Colors.dodgerBlue}
        placeholder={organization.identification.dataLabel}
        value={typed}
        onChange={type}
        testID="InputServiceIdentificationScreen.inputNumber"
      />
      <PasteLink onPaste={take} />
      <OnlyAddServiceCard switchOnlyAddService={onlyAdds} setSwitchOnlyAddService={setOnlyAdds} />
    </FieldPage>
  );
}

const styles = StyleSheet.create({
  name: { marginTop: 4, marginBottom: 24 },
});
