import { SubeService } from '@/services/SubeService';
import type { SubeCard } from '@/services/SubeService.types';

/** Returns whether the bank has saved a card for the customer. */
export async function isSaved({ cardNumber }: SubeCard): Promise<boolean> {
  const saved = await SubeService.getCards();
  return saved.some((card) => card.cardNumber === cardNumber);
}
