import { EnumCreditCardStatus } from '@/constants/EnumCards';

import type { CreditCardModel } from '../CreditCardsService.types';

const { IN_PROGRESS, PENDING_ACTIVATION } = EnumCreditCardStatus;

/** Whether the card is being made or delivered, or waits for its activation. */
export const isComing = ({ status }: Pick<CreditCardModel, 'status'>): boolean =>
  status === IN_PROGRESS || status === PENDING_ACTIVATION;
