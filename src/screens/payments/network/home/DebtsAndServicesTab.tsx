import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader, RetryLink } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { getText } from '@/i18n/getText';
import type { PMCAccession, PMCDebtsDetails } from '@/services/PMCService.types';
import { Colors } from '@/theme/Colors';
import { useLoading } from '@/utils/useLoading';

import { EmptyResultCard } from '../search/EmptyResultCard';
import { DebtsAndServices } from './DebtsAndServices';
import { SubscribedServiceActions } from './SubscribedServiceActions';
import { useDebtsDetails } from './useDebtsDetails';

/** The due bills of a saved service. */
const billsOf = ({ client_id, company }: PMCAccession, details: PMCDebtsDetails | null | undefined) =>
  details?.debts.filter((bill) => bill.client_id === client_id && bill.company.id === company.id) ?? [];

/** The tab with the due bills and the saved services. A press on a service opens its actions. */
export function DebtsAndServicesTab() {
  const { answer: details, loading, askAgain } = useDebtsDetails();
  const payment = useLoading();
  const [chosen, choose] = useState<PMCAccession>();
  const sheets = useSheets<'actions'>();

  function open(accession: PMCAccession) {
    choose(accession);
    sheets.show('actions');
  }
  return (
    <View style={styles.tab}>
      {details ? <DebtsAndServices details={details} onPressService={open} /> : null}
      {details === null ? (
        <EmptyResultCard
          title={getText('payments.pmc.notServicesAndAccessionsTitle')}
          body={getText('payments.pmc.notServicesAndAccessionsBody')}
        />
      ) : null}
      {details === undefined && !loading ? <RetryLink onPress={askAgain} /> : null}
      {loading || payment.loading ? (
        <View style={details ? StyleSheet.absoluteFill : styles.loader}>
          <Loader
            visible
            announced={payment.loading}
            backgroundColor={details ? undefined : Colors.transparent}
          />
        </View>
      ) : null}
      {chosen ? (
        <SubscribedServiceActions
          {...sheets.of('actions')}
          accession={chosen}
          bills={billsOf(chosen, details)}
          closeThen={sheets.closeThen}
          waitOnPage={payment.waitFor}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  loader: { height: 100, marginTop: 50 },
});
