import { LUMONET_URL } from '@/constants/config';

import type { PromotionSegment } from './CreditCardsService.types';
import { HttpClient } from './http/HttpClient';

/** The promotions for debit cards, which have a single tier: "STANDARD". */
export const DebitPromotionsService = {
  getPromos: (): Promise<PromotionSegment[]> =>
    HttpClient.get(`${LUMONET_URL}api/v1/debit-cards/promotions`).listIn('segments', { promotions: [] }),
};
