import { SubeService } from '@/services/SubeService';
import type { SubeCard } from '@/services/SubeService.types';

/** Whether the bank has a card among the customer's own by now. */
export async function isSaved({ cardNumber }: SubeCard): Promise<boolean> {
  const saved = await SubeService.getCards();
  return saved.some((card) => card.cardNumber === cardNumber);
}
