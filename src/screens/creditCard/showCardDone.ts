import { getText } from '@/i18n/getText';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

/** Ends a change of the card's settings; from there on it goes to a fresh card's home. */
export const showCardDone = (navigation: AnyNavigation) =>
  showDoneScreen(navigation, {
    buttonText: getText('continue'),
    onRedirect: () => resetTo(navigation, [{ name: 'CreditCardMainScreen' }]),
  });
