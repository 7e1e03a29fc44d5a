import type { ModoInstallmentPlan, ModoQrDetails } from '@/services/ModoService.types';
import Formatter from '@/utils/Formatter';

import type { PaymentMethodOption } from './paymentMethodsOf';

/** Makes a plan when the wallet offers none: one payment, or the installments that the code asks for. */
const ownPlan = ({ total_amount = 0, installments }: ModoQrDetails): ModoInstallmentPlan => ({
  card_id: '',
  installments: installments ?? { quantity: 1, amount: total_amount, real_quantity: 1 },
  total_amount,
  total_financial_cost: 1,
  annual_nominal_rate: 1,
});

/** Whether the wallet says what a plan costs. Without that, the customer can't agree to it. */
const isKnown = ({ installments, total_amount }: ModoInstallmentPlan) =>
  Boolean(installments?.amount && installments.real_quantity && total_amount);

/** Returns the plans for a card. Those with an empty `card_id` are for every card. */
export const plansFor = (
  { id }: PaymentMethodOption,
  { installmentFinancing = [] }: ModoQrDetails,
): ModoInstallmentPlan[] =>
  installmentFinancing.filter((plan) => isKnown(plan) && (plan.card_id === '' || plan.card_id === id));

/** Returns a credit card's plan, unless the wallet offers several to choose from. Ignores a plan for another card. */
export function onlyPlan(
  option: PaymentMethodOption,
  details: ModoQrDetails,
): ModoInstallmentPlan | undefined {
  if (option.kind !== 'CREDIT' || (details.installmentFinancing?.length ?? 0) > 1) return undefined;
  return plansFor(option, details)[0] ?? ownPlan(details);
}

/** Writes a plan as "3 X $ 16.243,50". */
export const quotaLine = ({ installments }: ModoInstallmentPlan): string =>
  `${installments.real_quantity} X ${Formatter.currencyWithSpace(installments.amount)}`;
