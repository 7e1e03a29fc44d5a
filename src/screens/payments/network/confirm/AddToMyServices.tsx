import { StyleSheet, View } from 'react-native';

import { BodyText, CheckBox, Title, Touchable } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type { ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import type { PMCCompany, PMCInvoice } from '@/services/PMCService.types';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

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
  const label = getText('payments.pmc.addToMyServices');
  function toggle() {
    if (!saves) Analytics.track(Events.PMC.ACCION_AGENDAR_SERVICIOS);
    screen.setState({ saves: !saves });
  }
  return (
    <View>
      <Title text={getText('payments.pmc.payFrequently')} />
      <Touchable
        accessibilityRole="checkbox"
        accessibilityLabel={label}
        aria-checked={saves}
        onPress={toggle}
        style={styles.row}
      >
        <BodyText text={label} style={styles.label} />
        <View aria-hidden pointerEvents="none">
          <CheckBox rounded accessibilityLabel={label} isChecked={saves} onClick={noop} size={20} />
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  label: { flex: 1 },
});
