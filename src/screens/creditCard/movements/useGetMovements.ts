import { useState } from 'react';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { CardMovement } from '@/services/CreditCardsService.types';

const PREVIEWED = 6;

/** The settled purchases come first, those under way after them. */
async function fetchMovements(token: string): Promise<CardMovement[]> {
  const { liquidatedMovements, pendingMovements } = await CreditCardsService.getLastMovements(token);
  return [...liquidatedMovements, ...pendingMovements];
}

/** What was bought lately. A failure leaves what was known. */
export function useGetMovements({ token }: { token: string }) {
  const [loading, setLoading] = useState(false);
  const [isError, setIsError] = useState(false);
  const [movements, setMovements] = useState<CardMovement[]>([]);

  async function getMovements(): Promise<void> {
    setLoading(true);
    const found = await fetchMovements(token).catch(() => undefined);
    if (found) setMovements(found);
    else setIsError(true);
    if (found?.length) Analytics.track(Events.TARJETA_DE_CREDITO.ACCION_COMPRA_TC);
    setLoading(false);
  }

  return {
    loading,
    isError,
    setIsError,
    movements,
    lastMovements: movements.slice(0, PREVIEWED),
    getMovements,
  };
}
