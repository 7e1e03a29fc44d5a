import type { ModoInstallmentPlan, ModoQrDetails } from '@/services/ModoService.types';
import Formatter from '@/utils/Formatter';

import type { PaymentMethodOption } from './paymentMethodsOf';

/** A plan that nobody offered: everything at once, or in the parts that the code itself names. */
const ownPlan = ({ total_amount = 0, installments }: ModoQrDetails): ModoInstallmentPlan => ({
  card_id: '',
  installments: installments ?? { quantity: 1, amount: total_amount, real_quantity: 1 },
  total_amount,
  total_financial_cost: 1,
  annual_nominal_rate: 1,
});

/** Plans belong to one card, or to all. */
export const plansFor = (
  { id }: PaymentMethodOption,
  { installmentFinancing = [] }: ModoQrDetails,
): ModoInstallmentPlan[] => installmentFinancing.filter(({ card_id }) => card_id === '' || card_id === id);

/** The plan that needs no choice. One that belongs to another card says nothing about this one. */
export function onlyPlan(
  option: PaymentMethodOption,
  details: ModoQrDetails,
): ModoInstallmentPlan | undefined {
  if (option.kind !== 'CREDIT' || (details.installmentFinancing?.length ?? 0) > 1) return undefined;
  return plansFor(option, details)[0] ?? ownPlan(details);
}

/** "3 X $ 16.243,50" */
export const quotaLine = ({ installments }: ModoInstallmentPlan): string =>
  `${installments.real_quantity} X ${Formatter.currencyWithSpace(installments.amount)}`;
