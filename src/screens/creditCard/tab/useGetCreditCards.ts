import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { FlowTypes } from '@/constants/FlowTypes';
import { ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { isOffered } from '@/services/flowStatus/isOffered';
import { useStore } from '@/store/useStore';
import { useAnswer } from '@/utils/useAnswer';

const { APPROVED, DISABLED, ERROR_FETCHING, INACTIVE, LOADING } = EnumCreditCardStatus;

/** Whether there was anything to ask for: not while the bank has its credit cards off. */
async function askCards(): Promise<boolean> {
  const isOn = await isOffered(FlowTypes.CREDIT_CARDS);
  if (isOn) await ownCreditCards({ isAnew: true });
  return isOn;
}

/** The customer's credit cards, as the store has them once they were asked for. */
export function useGetCreditCards({ account = '' }: { account: string | undefined }) {
  const first = useStore(({ app }) => app.creditCards?.[0]);
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    about: account,
    ask: askCards,
  });

  const known = hasFailed ? ERROR_FETCHING : (first?.status ?? DISABLED);
  const status = answer || hasFailed ? known : LOADING;
  return {
    loading,
    getCreditCard: askAgain,
    /** The customer's own card, in use or cancelled. */
    creditCardHeader: status === APPROVED || status === INACTIVE ? first : undefined,
    creditCardStatus: loading ? LOADING : status,
  };
}
