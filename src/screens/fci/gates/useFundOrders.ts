import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { Analytics } from '@/services/Analytics';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { useLoading } from '@/utils/useLoading';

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

/** The ways from a fund to its orders. `gate` is for the sheet that tells what stands in between. */
export function useFundOrders(species: string) {
  const { navigate } = useNavigation<FciNavigation>();
  const { fund } = useFund(species);
  const tenures = useStore(({ app }) => app.tenures);
  const investorProfile = useStore(({ app }) => app.investorProfile);
  const flows = useRef<ReturnType<typeof askFlows>>(undefined);
  const { loading: isAsking, waitFor } = useLoading();
  const [message, setMessage] = useState<GateMessage>();
  useEffect(() => {
    flows.current = askFlows();
  }, []);

  const open = (order: FundOrder) => navigate(SCREENS[order], { data: { species } });

  /** A fund that the home couldn't load is asked for again: nobody may hear that it is closed before. */
  const findFund = async () => fund ?? (await loadFunds()).find((each) => each.species === species);

  async function begin(order: FundOrder) {
    Analytics.track(order === 'rescue' ? FCI.INTENCION_RESCATE_FCI : FCI.INTENCION_SUSCRIBIR_FCI);
    // Who is quicker than the bank's answers waits for them.
    const known = await waitFor(
      Promise.all([flows.current ?? askFlows(), findFund()]).catch(showGenericError),
    );
    if (!known) return;
    const found = checkOrder({ order, flows: known[0], fund: known[1], tenures, investorProfile });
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
      /** For the messages that only warn. */
      onContinue() {
        setMessage(undefined);
        if (message === 'outOfDateWithdraw') Analytics.track(FCI.RESCATE_FCI_FUERA_DE_HORARIO);
        open(message === 'outOfDateWithdraw' ? 'rescue' : 'subscription');
      },
    },
  };
}
