import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { DoneScreen } from '@/navigation/done/DoneScreen';

import { BenefitsCreditCardScreen } from './benefits/BenefitsCreditCardScreen';
import { olderScreens } from './older/olderScreens';
import { PromoDetail } from './promotions/PromoDetail';
import { PromosScreen } from './promotions/PromosScreen';
import type { SharedCardParams } from './RequestCreditCardStackParams';
import { CreditCardRequestStep1 } from './request/CreditCardRequestStep1';
import { CreditCardRequestStep2 } from './request/CreditCardRequestStep2';
import { CreditCardRequestStep3 } from './request/CreditCardRequestStep3';

// These screens work in any stack, whichever one their `Screen` was created with.
const { Screen } = createStack<SharedCardParams>();

/** The screens from a card's benefits to its request. Both the card's stack and the request's stack hold them. */
export function requestScreens() {
  const request = { title: getText('creditCardRequest.title') };
  const promos = { title: getText('promos') };
  const noHeader = { headerShown: false };
  return (
    <>
      <Screen name="BenefitsCreditCardScreen" component={BenefitsCreditCardScreen} initialParams={request} />
      <Screen name="CreditCardRequestStep1" component={CreditCardRequestStep1} initialParams={request} />
      <Screen name="CreditCardRequestStep2" component={CreditCardRequestStep2} initialParams={request} />
      <Screen name="CreditCardRequestStep3" component={CreditCardRequestStep3} initialParams={request} />
      <Screen
        name="CardCreditInformationScreen"
        component={olderScreens.CardCreditInformationScreen}
        initialParams={{ title: getText('creditCardInformationScreen.title') }}
      />
      <Screen name="PromosScreen" component={PromosScreen} initialParams={promos} />
      <Screen name="PromoDetail" component={PromoDetail} initialParams={promos} />
      <Screen name="CardDoneScreen" component={olderScreens.CardDoneScreen} options={noHeader} />
      <Screen name="DoneScreen" component={DoneScreen} options={noHeader} />
    </>
  );
}
