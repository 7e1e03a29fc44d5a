import { useEffect, useState } from 'react';

import { MyButton, RadioGroupList } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import SessionStore from '@/store/SessionStore';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { paymentChoices } from './paymentChoices';
import { RequestPage } from './RequestPage';

const events = Events.TARJETA_DE_CREDITO;

/** The first step of a card request: how its statements will be paid. */
export function CreditCardRequestStep1({ navigation }: RequestScreenProps<'CreditCardRequestStep1'>) {
  const [chosen, setChosen] = useState(0);
  const choices = paymentChoices();
  useEffect(() => Analytics.track(events.TC_CAMBIAR_METODO_TOTAL), []);

  function choose(index: number) {
    setChosen(index);
    const event = choices[index]?.event;
    if (event) Analytics.track(events[event]);
  }

  function goOn() {
    const method = choices[chosen]?.value;
    if (method) SessionStore.creditCardRequest.paymentMethod = method;
    Analytics.track(events.CONFIRMAR_METODO_PAGO_TC);
    navigation.navigate('CreditCardRequestStep2');
  }

  return (
    <RequestPage
      step={0}
      title={getText('creditCardRequest.howToPay')}
      foot={
        <MyButton
          label={getText('continue')}
          onPressButton={goOn}
          testID="CreditCardRequestStep1.buttonContinue"
        />
      }
      testID="CreditCardRequestStep1"
    >
      <RadioGroupList
        data={choices.map(({ title, subtitle }, index) => ({
          title,
          subtitle,
          value: index,
          selected: index === chosen,
          onPress: choose,
        }))}
      />
    </RequestPage>
  );
}
