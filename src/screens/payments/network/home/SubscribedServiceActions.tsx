import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, ListItem2, Loader, Zivu } from '@/components';
import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import type { PMCAccession } from '@/services/PMCService.types';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import type { PaymentsPMCNavigation } from '../PaymentsPMCStackParams';
import { showPaymentError } from '../showPaymentError';
import { subscribe } from '../subscribe';

type Props = {
  visible: boolean;
  accession: PMCAccession;
  onClose: () => void;
  closeThen: (goOn: () => void) => void;
};

/** The `payment_type` of companies that accept no payment before they have sent a bill. */
const NOTHING_IN_ADVANCE = 3;

/** A sheet to pay a saved service in advance, or to remove it. */
export function SubscribedServiceActions({ accession, onClose, closeThen, ...sheet }: Props) {
  const navigation = useNavigation<PaymentsPMCNavigation>();
  const { loading: removing, waitFor } = useLoading();
  const { company, client_id } = accession;

  function payInAdvance() {
    const params = { organization: company, currency: EnumCurrency.ARS, client_id };
    closeThen(() => navigation.navigate('InputPaymentAmountScreen', params));
  }
  const remove = () =>
    orderOnce({
      send: () => subscribe({ ...accession, saves: false }),
      onRefused: showPaymentError,
      onAccepted: onClose,
      place: getText('payments.pmc.service'),
    })(undefined);

  return (
    <BottomModal {...sheet} onClose={removing ? noop : onClose} title={company.name}>
      {company.payment_type === NOTHING_IN_ADVANCE ? (
        <View style={styles.upToDate}>
          <BodyText align="center" text={getText('payments.pmc.upToDate')} />
        </View>
      ) : (
        <ListItem2
          title={getText('payments.pmc.payInAdvance')}
          left={<Zivu name="paymentsService" size={24} stroke={Colors.dodgerBlue} />}
          onPress={payInAdvance}
          style={styles.action}
        />
      )}
      <ListItem2
        title={getText('payments.pmc.unsubscribeService')}
        left={<Zivu name="trash" size={24} stroke={Colors.grapefruit} />}
        onPress={() => void waitFor(remove())}
        style={[styles.action, styles.last]}
      />
      {removing ? <Loader visible announced /> : null}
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
