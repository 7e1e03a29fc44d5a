import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { Message } from '@/utils/message';
import { timeout } from '@/utils/wait';

/** Until the loader has left. */
const LOADER_LEAVES_MS = 200;

/** By the bank's code. What another try can't mend leads back to the amounts. */
const refusals: Record<string, () => { title: string | undefined; text?: string; isFinal: boolean }> = {
  EXCHANGE_RESTRICTED_AMOUNT: () => ({
    title: getText('coinTransactions.errors.monthLimit.subtitle'),
    text: getText('coinTransactions.errors.monthLimit.title'),
    isFinal: true,
  }),
  EXCHANGE_EXCEED_DAILY_COUNT: () => ({
    title: getText('coinTransactions.errors.operationsLimit.subtitle'),
    text: getText('coinTransactions.errors.operationsLimit.title'),
    isFinal: true,
  }),
  USER_DISABLED_FOR_EXCHANGE_OPS: () => ({
    title: SessionStore.help.coinTransactions?.disabledForOperate,
    isFinal: true,
  }),
  [WRONG_CODE]: () => ({
    title: getText('tokenError'),
    text: getText('errorText'),
    isFinal: false,
  }),
};

/** Says why the bank hasn't exchanged anything. */
export async function showExchangeError(error: unknown, goBack: () => void): Promise<void> {
  const refusal = refusals[String(ServiceError.from(error).code)]?.();
  if (!refusal?.title) return showGenericError();
  const { title, text = '', isFinal } = refusal;
  await timeout(LOADER_LEAVES_MS);
  Message.current?.show(title, text, isFinal ? goBack : undefined);
}
