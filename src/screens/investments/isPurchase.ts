import type { MepHistoryItem } from '@/services/DollarMepService.types';

/** Whether a movement belongs to a purchase, including the dollars that it brought. The bond tells them apart. */
export const isPurchase = ({ instrument }: Pick<MepHistoryItem, 'instrument'>): boolean =>
  instrument === 'AL30' || instrument === 'AL30D';
