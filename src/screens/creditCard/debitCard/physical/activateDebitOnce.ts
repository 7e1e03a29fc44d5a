import { EnumCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { changeSender } from '@/services/changeSender';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import { ServiceError } from '@/services/http/ServiceError';
import { perSession } from '@/services/perSession';
import { AppActions } from '@/store/appSlice';
import { showGenericError } from '@/store/showGenericError';

import { isCardIn } from '../isCardIn';

type Activation = { account: string; token: string };

/** Shared by the whole session, so that a retry on a new page can still find out that the first try succeeded. */
const sender = perSession(() =>
  changeSender({
    send: ({ digits, account, token }: Activation & { digits: string }) =>
      DebitCardService.activateCard(digits, account, token),
    isDone: (card) => isCardIn(EnumCardStatus.ACTIVE, card),
  }),
);

/** Activates the plastic card, which replaces the virtual one. Its last digits prove that the customer has it. */
export const activateDebitOnce = (
  navigation: AnyNavigation,
  { account, card, onWrongDigits }: { account: string; card: DebitCard; onWrongDigits: () => void },
) =>
  orderOnce({
    send: (digits: string) => sender()({ digits, account, token: card.token }),
    onRefused(error) {
      if (ServiceError.from(error).status === 409) onWrongDigits();
      else showGenericError();
    },
    onAccepted() {
      AppActions.setActivatedDebitCard({ activatedDebitCard: { ...card, status: EnumCardStatus.ACTIVE } });
      AppActions.setShowActivateDebitModal({ showActivateDebitModal: true });
      showDoneScreen(navigation, {
        title: getText('debit.doneActivateTitle'),
        subtitle: getText('debit.doneActivateSubtitle'),
        buttonText: getText('ok'),
        redirectScreen: [{ name: 'DebitCardScreen', params: { card } }],
      });
    },
    place: getText('myCard'),
  });
