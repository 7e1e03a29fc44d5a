import { useState } from 'react';

import { useBankNews } from './bankNews';

/**
 * Whether the answer to an order got lost since the page was opened. Amounts that another page handed over may be wrong
 * then. Other orders don't count: a refused one changes no amount, and an accepted one leads away from the page.
 */
export function useHasLostOrder(): boolean {
  const { lost } = useBankNews();
  const [lostBefore] = useState(lost);
  return lost !== lostBefore;
}
