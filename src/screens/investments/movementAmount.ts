import type { MepHistoryItem } from '@/services/DollarMepService.types';

/** Returns a movement's currency: pesos for debits, dollars for credits and for the bank's estimates. */
export const unitOf = ({ flow }: MepHistoryItem): 'USD' | '$' => (flow === 'DEBIT' ? '$' : 'USD');

/** Returns the amount that a movement shows, in the currency of `unitOf`. */
export const movementAmount = ({ flow, amount, creditAmount }: MepHistoryItem): number =>
  flow === 'CREDIT' ? creditAmount : amount;
