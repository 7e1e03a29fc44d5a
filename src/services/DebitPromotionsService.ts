import { LUMONET_URL } from '@/constants/config';

import type { PromotionSegment } from './CreditCardsService.types';
import { HttpClient } from './http/HttpClient';

/** What the debit card gives: the promotions of its one tier, "STANDARD". */
export const DebitPromotionsService = {
  getPromos: (): Promise<PromotionSegment[]> =>
    HttpClient.get(`${LUMONET_URL}api/v1/debit-cards/promotions`).list('segments'),
};
