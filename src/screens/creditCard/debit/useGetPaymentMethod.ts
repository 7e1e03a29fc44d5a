import type { EnumCreditCardStatus } from '@/constants/EnumCards';
import { CreditCardsService } from '@/services/CreditCardsService';
import { useAnswer } from '@/utils/useAnswer';

/** Whether the bank says that the automatic debit of this statement is paused. Nothing when it doesn't say. */
export function useGetPaymentMethod({ token, status }: { token: string; status: EnumCreditCardStatus }) {
  const { answer, loading } = useAnswer({
    about: token,
    ask: () => CreditCardsService.getPaymentInfo(token, status),
  });
  return { loading, statusStopDebit: answer?.stopDebit };
}
