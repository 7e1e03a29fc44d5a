import type { MepHistoryItem } from '@/services/DollarMepService.types';

/** Credits and what the bank only calculates are in dollars, debits in pesos. */
export const unitOf = ({ flow }: MepHistoryItem): 'USD' | '$' => (flow === 'DEBIT' ? '$' : 'USD');

/** What a movement is about. */
export const movementAmount = ({ flow, amount, creditAmount }: MepHistoryItem): number =>
  flow === 'CREDIT' ? creditAmount : amount;
