import type { MepHistoryItem } from '@/services/DollarMepService.types';

/** Whether a movement is the payment of a purchase, or the dollars that it brought. Sales use another bond. */
export const isPurchase = ({ instrument }: Pick<MepHistoryItem, 'instrument'>): boolean =>
  instrument === 'AL30' || instrument === 'AL30D';
