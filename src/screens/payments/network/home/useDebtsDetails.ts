import type { PMCDebtsDetails } from '@/services/PMCService.types';
import { AppActions } from '@/store/appSlice';
import { useAnswer } from '@/utils/useAnswer';

import { loadDebts } from '../loadDebts';

const keep = (details: PMCDebtsDetails | null) =>
  AppActions.setDebtsDetails({ debtsDetails: details ?? undefined });

/** Loads the due bills and the saved services. The store keeps them for the confirmation of a payment. */
export const useDebtsDetails = () => useAnswer({ ask: loadDebts, keep, onFailure: () => keep(null) });
