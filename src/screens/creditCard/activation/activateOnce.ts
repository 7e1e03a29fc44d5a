import { Events } from '@/constants/Events';
import { CACHED_ACTIVATED_CREDIT_CARD } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import type { AnyNavigation } from '@/navigation/resetTo';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import { markCard } from '@/services/creditCards/markCard';
import { ServiceError } from '@/services/http/ServiceError';
import { perSession } from '@/services/perSession';
import { singleSender } from '@/services/singleSender';
import { showErrorSheet } from '@/store/showErrorSheet';

import type { CreditCardStackParams } from '../CreditCardStackParams';
import { showCreditCardActivationDoneScreen } from './showCreditCardActivationDoneScreen';

const { ACCION_ACTIVAR_TC, ERROR_ACTIVAR_TC } = Events.TARJETA_DE_CREDITO;

const isActive = ({ code }: ServiceError) => code === 'CARD_SERVICES-409';

/** Shared by the whole session, so that a retry on a new page can still find out that the first try succeeded. */
const sender = perSession(() =>
  singleSender<() => Promise<unknown>>({ send: (order) => order(), isRepeated: isActive }),
);

function tellFailure(error: unknown) {
  const wasActive = isActive(ServiceError.from(error));
  const reason = getText(
    wasActive ? 'creditCardRequest.cardAlreadyActivated' : 'creditCardRequest.genericActivationError',
  );
  Analytics.track({ ...ERROR_ACTIVAR_TC, param: { typeError: reason } });
  const words = { title: getText('creditCardRequest.card'), subtitle: reason };
  showErrorSheet({ ...(wasActive && words) });
}

type Activation = CreditCardStackParams['ActivateCreditCardScreen'] & { onWrongDigits: () => void };

/** Activates the card with its last digits. Called by the "Activar" button. */
export const activateOnce = (navigation: AnyNavigation, { creditCard, onWrongDigits }: Activation) =>
  orderOnce<string, void>({
    send: (digits) =>
      sender()(() => CreditCardsService.activateCard(digits, creditCard.detail.expirationDate)),
    onRefused(error) {
      if (!creditCard.detail.mask && ServiceError.from(error).status === 404) onWrongDigits();
      else tellFailure(error);
    },
    async onAccepted() {
      Analytics.track(ACCION_ACTIVAR_TC);
      await markCard(CACHED_ACTIVATED_CREDIT_CARD); // the bank's list shows the card as active only later
      showCreditCardActivationDoneScreen(navigation, {
        bodyTitle: getText('credit.activatedYourCard'),
        bodySubtitle: getText('credit.cardDetailsWithin24Hours'),
      });
    },
    place: getText('myCard'),
  });
