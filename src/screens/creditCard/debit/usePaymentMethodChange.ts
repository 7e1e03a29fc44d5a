import { useEffect, useEffectEvent, useState } from 'react';

import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import { ServiceError } from '@/services/http/ServiceError';
import { showGenericError } from '@/store/showGenericError';
import { useStore } from '@/store/useStore';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { timeout } from '@/utils/wait';

import type { CreditCardNavigation, CreditCardStackParams } from '../CreditCardStackParams';
import { showCardDone } from '../showCardDone';
import { changePaying } from './changePaying';
import { isChanging, methodOf, type PaymentMethod } from './paymentMethods';

type Card = CreditCardStackParams['CreditCardPaymentMethod'];

const events = Events.TARJETA_DE_CREDITO;

/** Reads how the statement is paid, and asks the bank for another way. */
export function usePaymentMethodChange(
  { token, status }: Card,
  navigation: CreditCardNavigation<'CreditCardPaymentMethod'>,
) {
  const account = useStore(({ app }) => app.accounts?.find(({ currency }) => currency === 'ARS'));
  const [loading, setLoading] = useState(true);
  const [current, setCurrent] = useState<PaymentMethod>();
  const [chosen, setChosen] = useState<PaymentMethod>();
  const goBack = () => navigation.goBack();

  function choose(method: PaymentMethod) {
    setChosen(method);
    Analytics.track(events[method.event]);
  }

  async function tellOfChange(method: PaymentMethod | undefined) {
    await timeout(500);
    const payment = method ? `${method.title} - ${method.subtitle}` : '';
    showMessageInfo(getText('creditCardRequest.infoMsg', { payment }), undefined, goBack);
  }

  const load = useEffectEvent(async () => {
    const info = await CreditCardsService.getPaymentInfo(token, status).catch(showGenericError);
    setLoading(false);
    if (!info) return;
    const method = methodOf(info);
    if (isChanging(info)) return tellOfChange(method);
    setCurrent(method);
    if (method) choose(method);
  });
  useEffect(() => void load(), []);

  async function change() {
    if (!chosen || !account) return showGenericError();
    setLoading(true);
    try {
      await changePaying({
        token,
        send: () => CreditCardsService.changePaymentMethod({ paymentType: chosen.value, token, account }),
        isDone: isChanging,
      });
      Analytics.track(events.TC_ACCION_CAMBIAR_METODO);
      showCardDone(navigation);
    } catch (error) {
      if (ServiceError.from(error).status === 422)
        showMessageInfo(getText('creditCardPaymentMethod.pending'), undefined, goBack);
      else showGenericError();
    }
    setLoading(false);
  }

  return { loading, chosen, canChange: chosen?.value.id !== current?.value.id, choose, change };
}
