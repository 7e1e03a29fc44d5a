import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showMessageInfo } from '@/utils/showMessageInfo';

/** Messages by error code, for refusals that a retry can't solve. Closing one leads back to the amounts. */
const refusals: Record<string, () => { title: string | undefined; text?: string }> = {
  EXCHANGE_RESTRICTED_AMOUNT: () => ({
    title: getText('coinTransactions.errors.monthLimit.subtitle'),
    text: getText('coinTransactions.errors.monthLimit.title'),
  }),
  EXCHANGE_EXCEED_DAILY_COUNT: () => ({
    title: getText('coinTransactions.errors.operationsLimit.subtitle'),
    text: getText('coinTransactions.errors.operationsLimit.title'),
  }),
  USER_DISABLED_FOR_EXCHANGE_OPS: () => ({
    title: SessionStore.help.coinTransactions?.disabledForOperate,
  }),
};

/** The price has changed. The confirmation would send the old one again, so closing the sheet leads to the new one. */
const NEW_PRICE = 'UNEXPECTED_RATE_VARIATION';

/** Says why the bank has refused an exchange. */
export function showExchangeError(error: unknown, goBack: () => void): void {
  const code = String(ServiceError.from(error).code);
  const refusal = refusals[code]?.();
  if (refusal?.title) showMessageInfo(refusal.text ?? '', refusal.title, goBack);
  else showErrorSheet({ onPressButton: code === NEW_PRICE ? goBack : undefined });
}
