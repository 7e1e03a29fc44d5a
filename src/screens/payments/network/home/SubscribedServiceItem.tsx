import { StyleSheet } from 'react-native';

import { ListItem2 } from '@/components';
import type { PMCAccession } from '@/services/PMCService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { useSheets } from '@/utils/useSheets';

import { SubscribedServiceActions } from './SubscribedServiceActions';

type Props = { accession: PMCAccession; onRemoved: () => void };

/** A service that the customer saved, with what can be done about it. */
export function SubscribedServiceItem({ accession, onRemoved }: Props) {
  const sheets = useSheets<'actions'>();
  return (
    <>
      <ListItem2
        chevron
        underline
        title={accession.company.name}
        subtitle={accession.client_id}
        subtitleStyle={styles.number}
        onPress={() => sheets.show('actions')}
      />
      <SubscribedServiceActions
        {...sheets.of('actions')}
        accession={accession}
        closeThen={sheets.closeThen}
        onRemoved={onRemoved}
      />
    </>
  );
}

const styles = StyleSheet.create({ number: { fontSize: FontSizes.fontMin, color: Colors.newGray } });
