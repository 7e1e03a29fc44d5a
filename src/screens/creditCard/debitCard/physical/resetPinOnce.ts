import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { DebitCardService } from '@/services/DebitCardService';
import { singleSender } from '@/services/singleSender';
import { showGenericError } from '@/store/showGenericError';

/** Resets the PIN. The bank has no list of resets to look into after a lost answer, but a second reset does no harm. */
export const resetPinOnce = (onReset: () => void) =>
  orderOnce<string, void>({
    send: singleSender({ send: (token) => DebitCardService.resetPin(token), isRepeated: () => false }),
    onRefused: showGenericError,
    onAccepted: onReset,
    adviceWhenLost: getText('lostAnswer.pin'),
  });
