import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { DebitCardService } from '@/services/DebitCardService';
import { singleSender } from '@/services/singleSender';
import { showGenericError } from '@/store/showGenericError';

/** Blanks the PIN. The bank keeps no list of that, but a PIN that is blank may be blanked again. */
export const resetPinOnce = (onReset: () => void) =>
  orderOnce<string, void>({
    send: singleSender({ send: (token) => DebitCardService.resetPin(token), isRepeated: () => false }),
    onRefused: showGenericError,
    onAccepted: onReset,
    adviceWhenLost: getText('lostAnswer.pin'),
  });
