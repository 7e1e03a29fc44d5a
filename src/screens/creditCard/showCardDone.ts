import { getText } from '@/i18n/getText';
import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

/** Ends what was done with the card; from there on it goes to a fresh card's home. */
export const showCardDone = (navigation: AnyNavigation, texts: Pick<DoneScreenParams, 'subtitle'> = {}) =>
  showDoneScreen(navigation, {
    ...texts,
    buttonText: getText('continue'),
    onRedirect: () => resetTo(navigation, [{ name: 'CreditCardMainScreen' }]),
  });
