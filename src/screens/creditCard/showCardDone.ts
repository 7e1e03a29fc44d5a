import { getText } from '@/i18n/getText';
import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

/** Ends an operation with the card on the done screen, whose button opens the card's home anew. */
export const showCardDone = (navigation: AnyNavigation, texts: Pick<DoneScreenParams, 'subtitle'> = {}) =>
  showDoneScreen(navigation, {
    ...texts,
    buttonText: getText('continue'),
    onRedirect: () => resetTo(navigation, [{ name: 'CreditCardMainScreen' }]),
  });
