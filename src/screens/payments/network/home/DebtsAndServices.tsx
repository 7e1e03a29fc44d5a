import { ScrollView, StyleSheet, View } from 'react-native';

import { ListItem2, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { PMCAccession, PMCDebtsDetails } from '@/services/PMCService.types';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { FontSizes } from '@/theme/FontSizes';

import { DebtItem } from './DebtItem';

type Props = { details: PMCDebtsDetails; onPressService: (accession: PMCAccession) => void };

/** The list of due bills, in the network's order, and of saved services. */
export const DebtsAndServices = ({ details: { debts, accessions }, onPressService }: Props) => (
  <ScrollView nestedScrollEnabled contentContainerStyle={styles.list} testID="DebtsDetailsTestId">
    {debts.length > 0 ? (
      <View style={styles.debts}>
        <Title accessibilityRole="header" text={getText('payments.nextDues')} />
        {debts.map((debt) => (
          <DebtItem key={`${debt.company.id} ${debt.client_id} ${debt.invoice_id}`} debt={debt} />
        ))}
      </View>
    ) : null}
    {accessions ? (
      <Title
        accessibilityRole="header"
        text={getText('payments.pmc.screenSearchServiceTitle')}
        style={styles.heading}
      />
    ) : null}
    {accessions?.map((accession) => (
      <ListItem2
        chevron
        underline
        key={`${accession.company.id} ${accession.client_id}`}
        title={accession.company.name}
        subtitle={accession.client_id}
        subtitleStyle={styles.number}
        onPress={() => onPressService(accession)}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { paddingTop: 16, paddingBottom: END_ROOM },
  debts: { gap: 8, marginBottom: 24, paddingHorizontal: 16 },
  heading: { paddingHorizontal: 16 },
  number: { fontSize: FontSizes.fontMin, color: Colors.newGray },
});
