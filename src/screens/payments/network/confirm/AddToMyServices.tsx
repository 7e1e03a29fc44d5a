import { StyleSheet, View } from 'react-native';

import { CheckRow, Title } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type { ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import type { PMCCompany, PMCInvoice } from '@/services/PMCService.types';
import { useStore } from '@/store/useStore';

type Props = {
  /** The confirmation, whose `state.saves` says whether the box is ticked. */
  screen: ConfirmScreenHandle;
  organization: PMCCompany;
  invoice: PMCInvoice;
};

/** A checkbox to save the service that is being paid. Hidden if it is saved already. */
export function AddToMyServices({ screen, organization, invoice }: Props) {
  const isSaved = useStore(({ app }) =>
    app.debtsDetails?.accessions?.some(
      ({ client_id, company }) => client_id === invoice.client_id && company.id === organization.id,
    ),
  );
  if (isSaved || !invoice.client_id) return null;

  const saves = screen.state.saves === true;
  function toggle() {
    if (!saves) Analytics.track(Events.PMC.ACCION_AGENDAR_SERVICIOS);
    screen.setState({ saves: !saves });
  }
  return (
    <View>
      <Title text={getText('payments.pmc.payFrequently')} />
      <CheckRow
        rounded
        size={20}
        text={getText('payments.pmc.addToMyServices')}
        isChecked={saves}
        onPress={toggle}
        style={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
});
