import { CreditCardsService } from '@/services/CreditCardsService';

import { changePaying } from './changePaying';

/** Pauses the automatic debit of this statement. */
export const pauseDebit = (token: string): Promise<void> =>
  changePaying({
    token,
    send: () => CreditCardsService.stopDebit(token),
    isDone: ({ stopDebit }) => stopDebit === true,
  });
