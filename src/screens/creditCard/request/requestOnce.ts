import { cardTierNames } from '@/constants/cardTierNames';
import { Events } from '@/constants/Events';
import { CACHED_REQUEST_CREDIT_CARD } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { Analytics } from '@/services/Analytics';
import { markCard } from '@/services/creditCards/markCard';
import { AppActions } from '@/store/appSlice';
import type { CreditCardRequestDraft } from '@/store/CreditCardRequestDraft';
import { showGenericError } from '@/store/showGenericError';

import { type CardRequest, cardRequester, RequestInProcess } from './cardRequester';
import { showCardRequested } from './showCardRequested';

type Kind = { isUpgrade: boolean; saveAddress: boolean };

const events = Events.TARJETA_DE_CREDITO;

/** Tells, instead of an error, that an earlier request is already in process. */
function showInProcess(navigation: AnyNavigation, { cardTypes }: CreditCardRequestDraft) {
  const card = `${cardTierNames[cardTypes?.type ?? 'STANDARD']} American Express`;
  showDoneScreen(navigation, {
    title: getText('creditCardRequest.errorTitle'),
    image: 'ic_new_card',
    subtitle: getText('creditCardRequest.errorMsg', { card }),
    buttonText: getText('continue'),
  });
}

function trackRequest({ card, paymentMethod }: CreditCardRequestDraft) {
  const param = {
    limit_available: card?.limit.value,
    payment_type: paymentMethod?.label,
    card_type: card?.name,
  };
  Analytics.track({ ...events.ACCION_TARJETA_DE_CREDITO, param });
}

/** Sends the card request, only once however often "Confirmar" is pressed. */
export const requestOnce = (navigation: AnyNavigation, kind: Kind) =>
  orderOnce<CardRequest, void>({
    send: cardRequester(kind),
    onRefused(error, { draft }) {
      if (error instanceof RequestInProcess) showInProcess(navigation, draft);
      else showGenericError();
    },
    async onAccepted(_, { draft }) {
      if (kind.isUpgrade) Analytics.track(events.ACCION_UPGRADE_SUCCESS_TC);
      else trackRequest(draft);
      await markCard(CACHED_REQUEST_CREDIT_CARD);
      AppActions.setNewRequestCreditCard({ newRequestCreditCard: true });
      showCardRequested(draft.cardTypes?.type === 'STANDARD');
    },
    place: getText('myCard'),
  });
