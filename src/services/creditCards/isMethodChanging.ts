import type { CreditCardPaymentInfo } from '../CreditCardsService.types';

/** Whether the bank is still processing a change of the card's payment method. An empty status means no. */
export const isMethodChanging = ({ status }: Partial<CreditCardPaymentInfo> = {}): boolean =>
  Boolean(status) && status !== 'OK';
