import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { SavingAccountService } from '@/services/SavingAccountService';
import { singleSender } from '@/services/singleSender';
import { showGenericError } from '@/store/showGenericError';

/** Asks the bank's staff to close the account. They answer by e-mail: the app can't list such requests. */
export const closeAccount = (onAccepted: () => void): Promise<void> =>
  orderOnce<void, void>({
    send: singleSender({ send: () => SavingAccountService.unsubscribe(), isRepeated: () => false }),
    onRefused: showGenericError,
    onAccepted,
    place: getText('modalDeleteAccount.mail'),
  })();
