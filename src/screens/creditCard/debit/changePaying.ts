import { CreditCardsService } from '@/services/CreditCardsService';
import type { CreditCardPaymentInfo } from '@/services/CreditCardsService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { noop } from '@/utils/noop';

type Change = {
  token: string;
  send: () => Promise<unknown>;
  /** Whether the bank's record shows the change. */
  isDone: (info: CreditCardPaymentInfo) => boolean;
};

/** Changes how a card is paid. When the answer gets lost, the bank's record tells whether it has. */
export async function changePaying({ token, send, isDone }: Change): Promise<void> {
  try {
    await send();
  } catch (error) {
    const { status = 0 } = ServiceError.from(error);
    const isRefusal = status >= 400 && status < 500;
    const info = isRefusal
      ? undefined
      : await CreditCardsService.getPaymentInfo(token, 'APPROVED').catch(noop);
    if (!info || !isDone(info)) throw error;
  }
}
