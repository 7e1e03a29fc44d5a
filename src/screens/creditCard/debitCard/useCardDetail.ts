import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { useAnswer } from '@/utils/useAnswer';
import { useOptional } from '@/utils/useOptional';

type Search = {
  /** The card, if the page already has it. Otherwise `find` loads it. */
  given: DebitCard | undefined;
  /** Identifies the search by `find`: when it changes, the card is loaded again. */
  about: string;
  find: () => Promise<DebitCard>;
};

/**
 * Loads a debit card and its printed data. If only the data fail or take long, the card is still returned, and can be
 * reported.
 */
export function useCardDetail({ given, about, find }: Search) {
  const found = useAnswer({ about, lasts: true, ask: async () => given ?? find() });
  const card = given ?? found.answer;
  const detail = useOptional(
    useAnswer({
      about: card?.token ?? '',
      lasts: true,
      ask: async () => card && DebitCardService.getDebitDetail(card.token),
    }),
  );
  const { answer, loading, askAgain } = card ? detail : found;
  return {
    card,
    detail: detail.answer,
    loading,
    /** Loads again what failed; `undefined` if nothing did. */
    retry: answer || loading ? undefined : askAgain,
  };
}
