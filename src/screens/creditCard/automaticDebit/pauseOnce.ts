import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { CreditCardsService } from '@/services/CreditCardsService';
import { showGenericError } from '@/store/showGenericError';

/** Pauses the automatic debit of this statement. */
export const pauseOnce = (token: string, onPaused: () => void) =>
  changeOnce<void>({
    send: () => CreditCardsService.stopDebit(token),
    isDone: async () => (await CreditCardsService.getPaymentInfo(token, 'APPROVED')).stopDebit === true,
    onRefused: showGenericError,
    onAccepted: onPaused,
    place: getText('myCard'),
  });
