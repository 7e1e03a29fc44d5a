import type { ModoInstallmentPlan, ModoQrDetails } from '@/services/ModoService.types';

import type { PaymentMethodOption } from './methods/paymentMethodsOf';

/** A payment on its way from the choice of a method to the confirmation. */
export type ModoPaymentData = {
  paymentDetails: ModoQrDetails;
  /** The code as it was read. */
  qr: string;
  method: PaymentMethodOption;
  /** How a credit card pays. */
  plan: ModoInstallmentPlan | undefined;
};

/** What the customer pays in the end: with a plan that is its total, interest included. */
export const totalToPay = ({
  paymentDetails,
  plan,
}: Pick<ModoPaymentData, 'paymentDetails' | 'plan'>): number =>
  plan?.total_amount ?? paymentDetails.total_amount ?? 0;
