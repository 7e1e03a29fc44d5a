import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, ListItem2, Loader, Zivu } from '@/components';
import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { PMCService } from '@/services/PMCService';
import type { PMCAccession } from '@/services/PMCService.types';
import { getClient } from '@/services/pmc/getClient';
import { PMCConstants } from '@/services/pmc/PMCConstants';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import type { PaymentsPMCNavigation } from '../PaymentsPMCStackParams';
import { showPaymentError } from '../showPaymentError';

type Props = {
  visible: boolean;
  accession: PMCAccession;
  onClose: () => void;
  onGone: () => void;
  closeThen: (goOn: () => void) => void;
  /** The network has forgotten the service. */
  onRemoved: () => void;
};

/** The kind of company that takes nothing before it has billed. */
const NOTHING_IN_ADVANCE = 3;

/** Pays a saved service in advance, or forgets it. */
export function SubscribedServiceActions({ accession, onClose, closeThen, onRemoved, ...sheet }: Props) {
  const navigation = useNavigation<PaymentsPMCNavigation>();
  const [removing, setRemoving] = useState(false);
  const { company, client_id } = accession;

  function payInAdvance() {
    const params = { organization: company, currency: EnumCurrency.ARS, client_id };
    closeThen(() => navigation.navigate('InputPaymentAmountScreen', params));
  }
  async function remove() {
    setRemoving(true);
    try {
      await PMCService.subscription({
        ...getClient(),
        company_id: company.id,
        client_id,
        subscription_type: PMCConstants.REMOVE_SERVICE,
        description: '',
      });
      closeThen(onRemoved);
    } catch (error) {
      showPaymentError(error);
    }
    setRemoving(false);
  }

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
        onPress={() => void remove()}
        style={[styles.action, styles.last]}
      />
      {removing ? <Loader visible /> : null}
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
