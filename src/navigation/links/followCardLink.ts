import { CommonActions } from '@react-navigation/native';

import { getText, type TextKey } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import { ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { AppActions } from '@/store/appSlice';
import type { DeepLinkEntry } from '@/store/DeepLinkEntry';
import { showErrorSheet } from '@/store/showErrorSheet';
import { whileSpinning } from '@/store/whileSpinning';

import type { AnyNavigation } from '../resetTo';

function explain(title: TextKey, subtitle: TextKey): void {
  showErrorSheet({ title: getText(title), subtitle: getText(subtitle) });
}

/** Loads the card that a link's screen needs. Returns the screen's parameters; `undefined` if the card isn't usable. */
async function cardTarget({ screen, params }: DeepLinkEntry): Promise<object | undefined> {
  if (screen === 'PromosScreen') {
    const [card] = await CreditCardsService.getCardActive();
    return { card, ...params };
  }
  const [card] = await ownCreditCards();
  if (!card) throw new Error('no card');
  if (!card.token || !card.segment) return undefined;
  return screen === 'ShowStatementsScreen' ? { token: card.token, detail: card.detail } : (params ?? {});
}

export async function followCardLink(entry: DeepLinkEntry, navigation: AnyNavigation): Promise<void> {
  const { stack, screen } = entry;
  try {
    const params = await whileSpinning(cardTarget(entry));
    if (params) navigation.dispatch(CommonActions.navigate(stack, { screen, params }));
    else explain('creditCardRequest.creditCard', 'creditCardStatements.creditCardNotAvailable');
  } catch {
    if (screen === 'PromosScreen') explain('promos', 'promosServiceError');
    else
      explain(
        'creditCardRequest.creditCard',
        screen === 'ShowStatementsScreen'
          ? 'creditCardStatements.errorGetLastStatementsTitle'
          : 'creditCardStatements.errorGetCreditCards',
      );
  }
  AppActions.setDeepLink({ payload: null });
}
