import { EnumCreditCardStatus } from '@/constants/EnumCards';

/** Whether a card with this status is or was in use. The bank knows no payment method for any other. */
export const hasPayments = (status: string): boolean =>
  status === EnumCreditCardStatus.APPROVED || status === EnumCreditCardStatus.INACTIVE;
