import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';

import { LoanService } from '@/services/LoanService';
import type { LoanBound, LoanDestination } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showGenericError } from '@/store/showGenericError';

import { amountProblem } from './amountProblem';
import type { LoanTerms, SimulatedLoan } from './LoanTerms';

type Offer = { bounds: LoanBound[]; destinations: LoanDestination[] };

async function simulate(account: SavingAccount, { amount, bound }: LoanTerms): Promise<SimulatedLoan> {
  const { allowDues, operationType } = bound;
  const simulation = await LoanService.simulate(account, allowDues, amount, operationType);
  return { amount, bound, simulation };
}

/** Loads the loans on offer, and simulates the default: the maximum amount of the last terms. */
async function loadOffer(account: SavingAccount): Promise<Offer & { first: SimulatedLoan | undefined }> {
  const destinations = await LoanService.getAvailableDestinations();
  const bounds = await LoanService.getLoansBounds(account);
  const bound = bounds.at(-1);
  const first = bound && (await simulate(account, { bound, amount: bound.maxAmount }));
  return { destinations, bounds, first };
}

const unknown: Offer = { bounds: [], destinations: [] };

/** Holds the terms that the customer is choosing, and the bank's latest simulation. */
export function useLoanSimulation(account: SavingAccount) {
  const page = use(NavigationContext);
  const [offer, setOffer] = useState(unknown);
  const [terms, setTerms] = useState<LoanTerms>();
  const [simulated, setSimulated] = useState<SimulatedLoan>();
  const [loading, setLoading] = useState(true);
  const latest = useRef<object>(undefined);

  /** Ignores all answers except that to the latest question, and any after the screen has closed. */
  async function ask<Answer>(question: Promise<Answer>, take: (answer: Answer) => void) {
    const own = {};
    latest.current = own;
    setLoading(true);
    const answer = await question.then(
      (value) => ({ value }),
      () => undefined,
    );
    if (latest.current !== own) return;
    if (answer) take(answer.value);
    else if (page?.isFocused() ?? true) showGenericError();
    setLoading(false);
  }

  function choose(wanted: LoanTerms) {
    setTerms(wanted);
    void ask(simulate(account, wanted), setSimulated);
  }

  function load() {
    void ask(loadOffer(account), ({ first, ...known }) => {
      setOffer(known);
      setTerms(first);
      setSimulated(first);
    });
  }
  const open = useEffectEvent(load);
  useEffect(() => {
    open();
    return () => {
      latest.current = undefined;
    };
  }, []);

  return {
    ...offer,
    /** Whether the bank has answered that it offers this customer no loan. */
    hasNoOffer: offer !== unknown && offer.bounds.length === 0,
    terms,
    simulated,
    loading,
    retry: load,
    isCurrent: simulated?.amount === terms?.amount && simulated?.bound === terms?.bound,
    /** Called while the slider moves. Doesn't simulate yet. */
    setAmount: (amount: number) => terms && setTerms({ ...terms, amount }),
    simulateAmount: (amount: number) => terms && choose({ ...terms, amount }),
    /** Changes the number of installments. An amount that it doesn't allow becomes the maximum. */
    chooseBound(bound: LoanBound) {
      if (!terms) return;
      const amount = amountProblem(terms.amount, bound) ? bound.maxAmount : terms.amount;
      if (offer.bounds.length > 1) choose({ amount, bound });
    },
  };
}
