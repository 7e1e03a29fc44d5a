import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { FundStatusEnum } from '@/constants/EnumFunds';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { Analytics } from '@/services/Analytics';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { needInvestorProfile } from '@/services/investments/needInvestorProfile';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { inTime } from '@/utils/inTime';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { askTenure } from '../askTenure';
import type { FciNavigation } from '../FciStackParams';
import { loadFunds } from '../loadFunds';
import { useFund } from '../useFund';
import { checkOrder, type FundOrder, type GateMessage } from './checkOrder';

async function askFlows() {
  const [subscription, rescue, rescueWhileClosed] = await Promise.all([
    whyClosed(FlowTypes.FCI_SUBSCRIPTION),
    whyClosed(FlowTypes.FCI_RESCUE),
    whyClosed(FlowTypes.FCI_RESCUE_24),
  ]);
  return { subscription: !subscription, rescue: !rescue, rescueWhileClosed: !rescueWhileClosed };
}

const { FCI } = Events;
const SCREENS = {
  subscription: 'FciEnterAmountInvestScreen',
  rescue: 'FciEnterAmountWithdrawScreen',
} as const;

/** Returns the functions that start the orders of a fund. `gate` holds the props of `FundGate`. */
export function useFundOrders(species: string) {
  const { navigate } = useNavigation<FciNavigation>();
  const { fund } = useFund(species);
  const tenures = useStore(({ app }) => app.tenures);
  const [flows] = useState(askFlows);
  const { loading: isAsking, waitFor } = useLoading();
  const [message, setMessage] = useState<GateMessage>();

  const open = (order: FundOrder) => navigate(SCREENS[order], { data: { species } });

  /** Returns the fund. One that was closed when it was loaded may have opened meanwhile, so it is loaded again. */
  async function findFund() {
    if (fund?.fundStatus === FundStatusEnum.OPEN) return fund;
    const ask = async () => (await loadFunds()).find((each) => each.species === species);
    return fund ? inTime(ask).catch(() => fund) : ask();
  }

  /** Loads what is still missing, so that an unknown fund isn't reported as closed or too risky. */
  async function askFor(order: FundOrder) {
    const [openFlows, found, held] = await Promise.all([flows, findFund(), tenures ?? askTenure()]);
    if (!tenures) AppActions.setTenure({ tenures: held }); // the order's pages read them from the store
    const isRisky = order === 'subscription' && found?.fundRisk !== 'CAUTELOSO';
    const investorProfile = isRisky
      ? await inTime(needInvestorProfile).catch(() => 'cauteloso') // in doubt, the app warns
      : '';
    return { order, flows: openFlows, fund: found, tenures: held, investorProfile };
  }

  async function begin(order: FundOrder) {
    Analytics.track(order === 'rescue' ? FCI.INTENCION_RESCATE_FCI : FCI.INTENCION_SUSCRIBIR_FCI);
    // If the answers are still on their way, the customer has to wait.
    const known = await whileHere(waitFor(askFor(order))).catch(showGenericError);
    if (!known) return;
    const found = checkOrder(known);
    if (order === 'subscription' && found === 'fundOutOfDate')
      Analytics.track(FCI.SUSCRIBIR_FCI_FUERA_DE_HORARIO);
    if (found) setMessage(found);
    else open(order);
  }

  return {
    isAsking,
    invest: () => void begin('subscription'),
    withdraw: () => void begin('rescue'),
    gate: {
      fund,
      message,
      onClose: () => setMessage(undefined),
      /** Only for messages that warn: goes on with the order. */
      onContinue() {
        setMessage(undefined);
        if (message === 'outOfDateWithdraw') Analytics.track(FCI.RESCATE_FCI_FUERA_DE_HORARIO);
        open(message === 'outOfDateWithdraw' ? 'rescue' : 'subscription');
      },
    },
  };
}
