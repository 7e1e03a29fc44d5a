import { useNavigation } from '@react-navigation/native';
import { use, useRef } from 'react';

import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import type { MepTermType } from '@/constants/EnumInvestments';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { Analytics } from '@/services/Analytics';
import { carefulSender } from '@/services/carefulSender';
import { DollarMepService } from '@/services/DollarMepService';
import type { MepTenure } from '@/services/DollarMepService.types';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { numbered } from '@/utils/numbered';
import { useLoading } from '@/utils/useLoading';
import { useOneAtATime } from '@/utils/useOneAtATime';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { showTradingError } from '../showTradingError';
import { showAccredited } from './showAccredited';

export type Accreditation = { tenure: MepTenure; term: MepTermType };
type Order = Accreditation & { secondFactor: SecondFactorToken | null };

const amountOf = ({ tenure, term }: Accreditation) =>
  term === 'SPOT' ? tenure.creditAmount : tenure.creditAmount24;

/** Lists the holdings that the bank is crediting now. */
async function listCredited(account: string) {
  const holdings = await DollarMepService.getTenure(account);
  return numbered(
    holdings.filter(
      ({ status, flow }) => status === 'LIQUIDATION' || (status === 'PENDING' && flow === 'CREDIT'),
    ),
    ({ quantityTitles }) => String(quantityTitles),
  );
}

const accreditationSender = (account: string) =>
  carefulSender({
    kind: 'accreditation',
    send: (order: Order) =>
      DollarMepService.accreditMep(
        order.secondFactor,
        amountOf(order),
        order.tenure.quantityTitles,
        order.term,
      ),
    list: () => listCredited(account),
    idOf: ({ name }) => name,
    isSame: ({ quantityTitles }, { tenure }) => quantityTitles === tenure.quantityTitles,
  });

function track({ tenure, term }: Accreditation) {
  const event = term === 'SPOT' ? Events.MEP.ACCIÓN_ACREDITAR_MEP : Events.MEP.ACCIÓN_ACREDITAR_MEP_48;
  Analytics.track({ ...event, param: { amount: amountOf({ tenure, term }) } });
}

/** Credits bought dollars to the account. The page shows the sheet for the code, as the holding may leave the list. */
export function useAccreditation(account: string) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepMainScreen'>>();
  const { checkFlowStatusAndExecute, flowStatusLoading } = use(FlowStatusContext);
  const secondFactorModal = useRef<SecondFactorModalHandle>(null);
  const { loading, waitFor } = useLoading();
  // While the sheet for the code opens, the customer could still confirm another holding.
  const { runAlone } = useOneAtATime();

  async function confirm(accreditation: Accreditation) {
    const order = orderOnce({
      send: accreditationSender(account),
      onRefused: () => showTradingError(navigation),
      onAccepted: () => showAccredited(navigation, amountOf(accreditation), accreditation.term),
    });
    if (!(await waitFor(order.isWanted()))) return;
    const secondFactor = await secondFactorModal.current?.getToken();
    if (secondFactor === undefined) return; // cancelled by the customer
    await waitFor(order({ ...accreditation, secondFactor }));
  }

  return {
    secondFactorModal,
    /** Whether the customer has to wait. False while they type the code. */
    isAccrediting: loading || flowStatusLoading,
    accredit(accreditation: Accreditation) {
      track(accreditation);
      void checkFlowStatusAndExecute(
        FlowTypes.DOLAR_MEP_ACCREDIT,
        () => void runAlone(() => confirm(accreditation)),
      );
    },
  };
}
