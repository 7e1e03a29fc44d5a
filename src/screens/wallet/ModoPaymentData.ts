import type { ModoInstallmentPlan, ModoQrDetails } from '@/services/ModoService.types';

import type { PaymentMethodOption } from './methods/paymentMethodsOf';

/** A payment on its way from the choice of a method to the confirmation. */
export type ModoPaymentData = {
  paymentDetails: ModoQrDetails;
  /** The text of the QR code, unchanged. */
  qr: string;
  method: PaymentMethodOption;
  /** The installment plan. Only credit cards have one. */
  plan: ModoInstallmentPlan | undefined;
};

/** Returns the total that the customer pays, including the interest of an installment plan. */
export const totalToPay = ({
  paymentDetails,
  plan,
}: Pick<ModoPaymentData, 'paymentDetails' | 'plan'>): number =>
  plan?.total_amount ?? paymentDetails.total_amount ?? 0;
