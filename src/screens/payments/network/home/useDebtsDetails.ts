import { useState } from 'react';

import { EnumErrorCodesPMC } from '@/constants/EnumPMC';
import { ServiceError } from '@/services/http/ServiceError';
import { PMCService } from '@/services/PMCService';
import type { PMCAccession, PMCDebtsDetails } from '@/services/PMCService.types';
import { getSessionBody } from '@/services/pmc/getSessionBody';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

import { sortByName } from '../search/catalogue';
import { showPaymentError } from '../showPaymentError';

const keep = (debtsDetails: PMCDebtsDetails | undefined) => AppActions.setDebtsDetails({ debtsDetails });

/** Nothing for a customer who has saved no service yet, which the network tells as an error. */
async function load(): Promise<PMCDebtsDetails | undefined> {
  try {
    const { debts = [], accessions = [] } = await PMCService.getDebts_details(getSessionBody());
    return { debts, accessions: sortByName(accessions, ({ company }) => company.name) };
  } catch (error) {
    if (ServiceError.from(error).code === EnumErrorCodesPMC.NO_DEBTS_ERROR_CODE) return undefined;
    throw error;
  }
}

const belongsTo =
  ({ client_id, company }: PMCAccession) =>
  (other: PMCAccession) =>
    other.client_id === client_id && other.company.id === company.id;

/** The customer's services and what is due at them. The store holds them for the confirmation of a payment. */
export function useDebtsDetails() {
  const details = useStore(({ app }) => app.debtsDetails);
  const [isEmpty, setEmpty] = useState(false);
  const { loading, askAgain } = useAnswer({
    about: '',
    async ask() {
      const loaded = await load();
      keep(loaded);
      setEmpty(!loaded);
    },
    onFailure(error) {
      keep(undefined);
      showPaymentError(error);
    },
  });

  function forget(accession: PMCAccession) {
    if (!details) return;
    const isGone = belongsTo(accession);
    const debts = details.debts.filter((debt) => !isGone(debt));
    const accessions = details.accessions.filter((each) => !isGone(each));
    keep({ debts, accessions });
    setEmpty(debts.length === 0 && accessions.length === 0);
  }

  return { details, loading, isEmpty, forget, askAgain };
}
