import type { EnumCardStatus } from '@/constants/EnumCards';
import { DebitCardService } from '@/services/DebitCardService';

/** Whether the bank lists a debit card in this state by now. */
export async function isCardIn(
  status: EnumCardStatus,
  { account, token }: { account: string; token: string },
): Promise<boolean> {
  const cards = await DebitCardService.getCards(account);
  return cards.some((card) => card.token === token && card.status === status);
}
