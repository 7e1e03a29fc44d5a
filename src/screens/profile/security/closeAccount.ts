import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { SavingAccountService } from '@/services/SavingAccountService';
import { singleSender } from '@/services/singleSender';
import { showGenericError } from '@/store/showGenericError';

/** Asks the bank's people to close the account. They answer by mail; the app has no list of such wishes. */
export const closeAccount = (onAccepted: () => void): Promise<void> =>
  orderOnce<void, void>({
    send: singleSender({ send: () => SavingAccountService.unsubscribe(), isRepeated: () => false }),
    onRefused: showGenericError,
    onAccepted,
    place: getText('modalDeleteAccount.mail'),
  })();
