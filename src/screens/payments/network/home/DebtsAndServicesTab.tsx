import { ScrollView, StyleSheet, View } from 'react-native';

import { Loader, RetryLink, Title } from '@/components';
import { getText } from '@/i18n/getText';

import { EmptyResultCard } from '../search/EmptyResultCard';
import { DebtItem } from './DebtItem';
import { SubscribedServiceItem } from './SubscribedServiceItem';
import { useDebtsDetails } from './useDebtsDetails';

/** The bills to pay, the next one first, and every service that the customer saved. */
export function DebtsAndServicesTab() {
  const { details, loading, isEmpty, forget, askAgain } = useDebtsDetails();
  if (loading)
    return (
      <View style={styles.loader}>
        <Loader visible />
      </View>
    );
  if (isEmpty)
    return (
      <EmptyResultCard
        title={getText('payments.pmc.notServicesAndAccessionsTitle')}
        body={getText('payments.pmc.notServicesAndAccessionsBody')}
      />
    );
  if (!details) return <RetryLink onPress={askAgain} />;
  return (
    <ScrollView nestedScrollEnabled contentContainerStyle={styles.list} testID="DebtsDetailsTestId">
      {details.debts.length > 0 ? (
        <View style={styles.debts}>
          <Title accessibilityRole="header" text={getText('payments.nextDues')} />
          {details.debts.map((debt) => (
            <DebtItem key={`${debt.company.id} ${debt.invoice_id}`} debt={debt} />
          ))}
        </View>
      ) : null}
      <Title
        accessibilityRole="header"
        text={getText('payments.pmc.screenSearchServiceTitle')}
        style={styles.heading}
      />
      {details.accessions.map((accession) => (
        <SubscribedServiceItem
          key={`${accession.company.id} ${accession.client_id}`}
          accession={accession}
          onRemoved={() => forget(accession)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loader: { height: 100, marginTop: 50 },
  list: { paddingTop: 16, paddingBottom: 32 },
  debts: { gap: 8, marginBottom: 24, paddingHorizontal: 16 },
  heading: { paddingHorizontal: 16 },
});
