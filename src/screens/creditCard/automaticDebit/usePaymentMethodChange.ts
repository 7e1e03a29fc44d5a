import { useRef, useState } from 'react';

import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import { hasPayments } from '@/services/creditCards/hasPayments';
import { isMethodChanging } from '@/services/creditCards/isMethodChanging';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showGenericError } from '@/store/showGenericError';
import { useAccountIn } from '@/store/useAccountIn';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import type { CreditCardNavigation, CreditCardStackParams } from '../CreditCardStackParams';
import { showCardDone } from '../showCardDone';
import { methodOf, type PaymentMethod } from './paymentMethods';

type Card = CreditCardStackParams['CreditCardPaymentMethod'];

const events = Events.TARJETA_DE_CREDITO;

async function askHowPaid({ token, status }: Card) {
  if (!hasPayments(status)) return {};
  const info = await CreditCardsService.getPaymentInfo(token, status);
  return { method: methodOf(info), isPending: isMethodChanging(info) };
}

type Change = { method: PaymentMethod; account: SavingAccount };

function makeChange(token: string, navigation: CreditCardNavigation<'CreditCardPaymentMethod'>) {
  const goBack = () => navigation.goBack();
  return changeOnce<Change>({
    send: ({ method, account }) =>
      CreditCardsService.changePaymentMethod({ paymentType: method.value, token, account }),
    // A change in process may be another one, with which the bank refuses this one.
    isDone: async ({ method }) =>
      methodOf(await CreditCardsService.getPaymentInfo(token, 'APPROVED'))?.value.id === method.value.id,
    onRefused(error) {
      if (ServiceError.from(error).status === 422)
        showMessageInfo(getText('creditCardPaymentMethod.pending'), undefined, goBack);
      else showGenericError();
    },
    onAccepted() {
      Analytics.track(events.TC_ACCION_CAMBIAR_METODO);
      showCardDone(navigation);
    },
    place: getText('myCard'),
  });
}

/** Loads the card's payment method, and changes it. Customers can also change a method that the bank fails to tell. */
export function usePaymentMethodChange(
  card: Card,
  navigation: CreditCardNavigation<'CreditCardPaymentMethod'>,
) {
  const account = useAccountIn('ARS');
  const goBack = () => navigation.goBack();
  const hasChosen = useRef(false);
  const { answer, loading, askAgain } = useAnswer({
    about: card.token,
    isOptional: true,
    ask: () => askHowPaid(card),
    onFirst({ method, isPending }) {
      if (hasChosen.current) return; // a late answer interrupts nobody: the bank refuses a second change
      if (!isPending) return method && Analytics.track(events[method.event]);
      const text = method
        ? getText('creditCardRequest.infoMsg', { payment: `${method.title} - ${method.subtitle}` })
        : getText('creditCardPaymentMethod.pending');
      showMessageInfo(text, undefined, goBack);
    },
  });
  const { method, isPending = false } = answer ?? {};
  const current = isPending ? undefined : method;
  const [picked, setPicked] = useState<PaymentMethod>();
  const chosen = picked ?? current;
  const [send] = useState(() => makeChange(card.token, navigation));
  const { loading: isSending, waitFor } = useLoading();

  return {
    loading: loading || isSending,
    /** Loads the current method again; `undefined` unless loading it has failed. */
    retry: answer || loading ? undefined : askAgain,
    chosen,
    canChange: chosen?.value.id !== current?.value.id,
    choose(next: PaymentMethod) {
      hasChosen.current = true;
      setPicked(next);
      Analytics.track(events[next.event]);
    },
    change: () => (chosen && account ? waitFor(send({ method: chosen, account })) : showGenericError()),
  };
}
