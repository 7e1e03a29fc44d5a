import { EnumCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { DebitCardService } from '@/services/DebitCardService';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

import { isCardIn } from '../isCardIn';

type Activation = { account: string; token: string; onWrongDigits: () => void };

/** Activates the plastic card, which replaces the virtual one. Its last digits prove that the customer has it. */
export const activateDebitOnce = (navigation: AnyNavigation, { account, token, onWrongDigits }: Activation) =>
  changeOnce<string>({
    send: (digits) => DebitCardService.activateCard(digits, account, token),
    isDone: () => isCardIn(EnumCardStatus.ACTIVE, { account, token }),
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
    place: getText('myCard'),
  });
