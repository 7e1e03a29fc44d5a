import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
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

/** Says why the bank has refused an exchange. */
export function showExchangeError(error: unknown, goBack: () => void): void {
  const refusal = refusals[String(ServiceError.from(error).code)]?.();
  if (refusal?.title) showMessageInfo(refusal.text ?? '', refusal.title, goBack);
  else showGenericError();
}
