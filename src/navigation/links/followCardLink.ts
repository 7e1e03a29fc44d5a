import { CommonActions } from '@react-navigation/native';

import { getText, type TextKey } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import { ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { AppActions } from '@/store/appSlice';
import type { DeepLinkEntry } from '@/store/DeepLinkEntry';

import type { AnyNavigation } from '../resetTo';

const spin = (show: boolean) => AppActions.showSpinner({ spinnerModal: { show } });

function explain(title: TextKey, subtitle: TextKey): void {
  AppActions.showError({
    errorModal: { show: true, title: getText(title), subtitle: getText(subtitle) },
  });
}

/** The card's own pages need the card, and the promotions the active one: both are asked for on the way. */
async function cardTarget(entry: DeepLinkEntry): Promise<object | undefined> {
  const [card] = await ownCreditCards();
  if (!card) throw new Error('no card');
  if (!card.token || !card.segment) return undefined;
  return entry.screen === 'ShowStatementsScreen'
    ? { token: card.token, detail: card.detail }
    : (entry.params ?? {});
}

export async function followCardLink(entry: DeepLinkEntry, navigation: AnyNavigation): Promise<void> {
  const { stack, screen } = entry;
  const open = (params: object) => navigation.dispatch(CommonActions.navigate(stack, { screen, params }));
  spin(true);
  try {
    if (screen === 'PromosScreen') {
      const [card] = await CreditCardsService.getCardActive();
      spin(false);
      open({ card, ...entry.params });
    } else {
      const params = await cardTarget(entry);
      spin(false);
      if (params) open(params);
      else explain('creditCardRequest.creditCard', 'creditCardStatements.creditCardNotAvailable');
    }
  } catch {
    spin(false);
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
