import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { useAnswer } from '@/utils/useAnswer';

type Search = {
  /** The card, where the page knows it. */
  given: DebitCard | undefined;
  /** Names what is looked for otherwise. */
  about: string;
  find: () => Promise<DebitCard>;
};

/** A card, and what stands on it: while only that can't be had, the card can still be reported. */
export function useCardDetail({ given, about, find }: Search) {
  const found = useAnswer({ about, ask: async () => given ?? find() });
  const card = given ?? found.answer;
  const detail = useAnswer({
    about: card?.token ?? '',
    ask: async () => card && DebitCardService.getDebitDetail(card.token),
  });
  const { answer, loading, askAgain } = card ? detail : found;
  return {
    card,
    detail: detail.answer,
    loading,
    /** Something of it couldn't be had. */
    retry: answer || loading ? undefined : askAgain,
  };
}
