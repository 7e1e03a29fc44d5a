import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardMovement } from '@/services/CreditCardsService.types';
import { useAnswer } from '@/utils/useAnswer';

const PREVIEWED = 6;

/** The settled purchases come first, those under way after them. */
async function fetchMovements(token: string): Promise<CardMovement[]> {
  const { liquidatedMovements, pendingMovements } = await CreditCardsService.getLastMovements(token);
  return [...liquidatedMovements, ...pendingMovements];
}

/** What was bought lately. */
export function useGetMovements({ token }: { token: string }) {
  const { answer, loading, askAgain } = useAnswer({
    about: token,
    ask: () => fetchMovements(token),
    onFirst({ length }) {
      if (length > 0) Analytics.track(Events.TARJETA_DE_CREDITO.ACCION_COMPRA_TC);
    },
  });
  return {
    loading,
    isError: !answer && !loading,
    movements: answer ?? [],
    lastMovements: answer?.slice(0, PREVIEWED) ?? [],
    getMovements: askAgain,
  };
}
