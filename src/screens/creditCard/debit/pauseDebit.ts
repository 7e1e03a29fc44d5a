import { CreditCardsService } from '@/services/CreditCardsService';
import { showGenericError } from '@/store/showGenericError';

import { changePaying } from './changePaying';

/** Pauses the automatic debit of this statement. */
export const pauseDebit = (token: string, onPaused: () => void): Promise<void> =>
  changePaying<void>({
    token,
    about: () => ['pause'],
    send: () => CreditCardsService.stopDebit(token),
    isDone: ({ stopDebit }) => stopDebit === true,
    onRefused: showGenericError,
    onAccepted: onPaused,
  })();
