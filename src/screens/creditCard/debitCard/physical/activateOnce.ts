import { EnumCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { DebitCardService } from '@/services/DebitCardService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

import { debitCardSender } from '../debitCardSender';

type Activation = { account: string; token: string; onWrongDigits: () => void };

/** Makes the plastic card the one that pays. Its digits prove that the customer holds it. */
export const activateOnce = (navigation: AnyNavigation, { account, token, onWrongDigits }: Activation) =>
  orderOnce<string, unknown>({
    send: debitCardSender({
      about: `activate ${token}`,
      account,
      send: (digits) => DebitCardService.activateCard(digits, account, token),
      isDone: (card) => card.token === token && card.status === EnumCardStatus.ACTIVE,
    }),
    onRefused(error) {
      if (ServiceError.from(error).status === 409) onWrongDigits();
      else showGenericError();
    },
    onAccepted() {
      AppActions.setShowActivateDebitModal({ showActivateDebitModal: true });
      showDoneScreen(navigation, {
        title: getText('debit.doneActivateTitle'),
        subtitle: getText('debit.doneActivateSubtitle'),
        buttonText: getText('ok'),
        redirectScreen: 'DebitCardScreen',
      });
    },
    adviceWhenLost: getText('lostAnswer.card'),
  });
