import type { MepHistoryItem } from '@/services/DollarMepService.types';

/** The bond of a movement tells what it was; the dollars that a purchase brings belong to it. */
export const isPurchase = ({ instrument }: Pick<MepHistoryItem, 'instrument'>): boolean =>
  instrument === 'AL30' || instrument === 'AL30D';
