import { EnumErrorCodesPMC } from '@/constants/EnumPMC';
import { ServiceError } from '@/services/http/ServiceError';
import { PMCService } from '@/services/PMCService';
import type { PMCDebtsDetails } from '@/services/PMCService.types';
import { getSessionBody } from '@/services/pmc/getSessionBody';

import { sortByName } from './search/catalogue';

/** Loads the due bills and the saved services; `null` without any service, which the network reports as an error. */
export async function loadDebts(): Promise<PMCDebtsDetails | null> {
  try {
    const { debts, accessions } = await PMCService.getDebts_details(getSessionBody());
    return { debts, accessions: accessions && sortByName(accessions, ({ company }) => company.name) };
  } catch (error) {
    if (ServiceError.from(error).code === EnumErrorCodesPMC.NO_DEBTS_ERROR_CODE) return null;
    throw error;
  }
}
