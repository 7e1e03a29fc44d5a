import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardMovement } from '@/services/CreditCardsService.types';
import { useAnswer } from '@/utils/useAnswer';

const PREVIEWED = 6;

/** Loads the latest purchases: first the settled ones, then the pending ones. */
async function fetchMovements(token: string): Promise<CardMovement[]> {
  const { liquidatedMovements, pendingMovements } = await CreditCardsService.getLastMovements(token);
  return [...liquidatedMovements, ...pendingMovements];
}

/** Loads the latest purchases. `lastMovements` are the first few, for a preview. */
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
