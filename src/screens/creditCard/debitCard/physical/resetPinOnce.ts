import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { DebitCardService } from '@/services/DebitCardService';
import { singleSender } from '@/services/singleSender';
import { showGenericError } from '@/store/showGenericError';
import { timeout } from '@/utils/wait';

/** Blanks the PIN. The bank keeps no list of that, but a PIN that is blank may be blanked again. */
export const resetPinOnce = (onReset: () => void) =>
  orderOnce<string, void>({
    send: singleSender({ send: (token) => DebitCardService.resetPin(token), isRepeated: () => false }),
    onRefused: () => timeout(500).then(showGenericError),
    onAccepted: () => void timeout(500).then(onReset),
    adviceWhenLost: getText('lostAnswer.pin'),
  });
