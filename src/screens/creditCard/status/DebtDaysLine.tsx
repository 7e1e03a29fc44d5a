import { TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { exceeds } from '@/utils/exceeds';
import { useAnswer } from '@/utils/useAnswer';

import { daysSinceDue } from './progressOf';

/** Whether the statement before the last one was paid in full, so that the debt began with the last one. */
async function isNewDebt(token: string): Promise<boolean> {
  const [, before] = await CreditCardsService.getLastStatements(token);
  if (!before) return true;
  const payments = await CreditCardsService.getReceiptOfPayments(before.month);
  const pesos = payments.filter(({ currency = 'ARS' }) => currency === 'ARS');
  return !exceeds(
    before.amount,
    pesos.reduce((sum, { amount }) => sum + amount, 0),
  );
}

/** Tells that the time to pay is over, and for how long if that is certain: the bank only names the last due date. */
export function DebtDaysLine({ token, detail }: Pick<CreditCardModel, 'token' | 'detail'>) {
  const days = daysSinceDue(detail);
  const { answer: isCertain } = useAnswer({
    about: `${token} ${detail.lastDueDate}`,
    ask: async () => days > 0 && isNewDebt(token),
  });
  return (
    <TextView semiBold size={FontSizes.fontMin} color={Colors.redAlert}>
      {getText('creditCardPaymentModal.paymentDeadLineExceeded')}
      {isCertain ? getText('creditCardPaymentModal.xDays', { days }) : null}
    </TextView>
  );
}
