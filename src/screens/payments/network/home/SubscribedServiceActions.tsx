import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, ListItem2, Loader, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import type { PMCAccession, PMCInvoice } from '@/services/PMCService.types';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';
import { useLoading, type WaitFor } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { findInvoices } from '../bill/findInvoices';
import { openBills } from '../bill/openBills';
import type { PaymentsPMCNavigation } from '../PaymentsPMCStackParams';
import { showPaymentError } from '../showPaymentError';
import { subscribe } from '../subscribe';

type Props = {
  visible: boolean;
  accession: PMCAccession;
  /** The service's due bills. */
  bills: readonly PMCInvoice[];
  onClose: () => void;
  closeThen: (goOn: () => void) => void;
  /** Shows on the page that the closed sheet is still waiting for the bank. */
  waitOnPage: WaitFor;
};

/** The `payment_type` of companies that accept no payment before they have sent a bill. */
const NOTHING_IN_ADVANCE = 3;

/** A sheet to pay a saved service, in advance if no bill is due, or to remove it. */
export function SubscribedServiceActions({
  accession,
  bills,
  onClose,
  closeThen,
  waitOnPage,
  ...sheet
}: Props) {
  const navigation = useNavigation<PaymentsPMCNavigation>();
  const { loading, waitFor } = useLoading();
  const { company, client_id } = accession;

  async function pay() {
    // A bill may have come since the page was loaded. Paid in advance, it would stay due.
    const due = bills.length > 0 ? bills : await whileHere(waitOnPage(findInvoices(company, client_id)));
    openBills(navigation, { organization: company, client_id }, due);
  }
  const remove = () =>
    orderOnce({
      send: () => subscribe({ company, client_id, saves: false }),
      onRefused: showPaymentError,
      onAccepted: onClose,
      place: getText('payments.pmc.service'),
    })(undefined);

  return (
    <BottomModal {...sheet} onClose={loading ? noop : onClose} title={company.name}>
      {company.payment_type === NOTHING_IN_ADVANCE && bills.length === 0 ? (
        <View style={styles.upToDate}>
          <BodyText align="center" text={getText('payments.pmc.upToDate')} />
        </View>
      ) : (
        <ListItem2
          title={getText(bills.length > 0 ? 'payments.pmc.pay' : 'payments.pmc.payInAdvance')}
          left={<Zivu name="paymentsService" size={24} stroke={Colors.dodgerBlue} />}
          onPress={() => closeThen(() => void pay().catch(showPaymentError))}
          style={styles.action}
        />
      )}
      <ListItem2
        title={getText('payments.pmc.unsubscribeService')}
        left={<Zivu name="trash" size={24} stroke={Colors.grapefruit} />}
        onPress={() => void waitFor(remove())}
        style={[styles.action, styles.last]}
      />
      {loading ? <Loader visible announced /> : null}
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  upToDate: {
    margin: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.newGreen,
  },
  action: { minHeight: 56 },
  last: { marginBottom: 24 },
});
