import { CommonActions } from '@react-navigation/native';

import { EnumCreditCardStatus } from '@/constants/EnumCards';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText, type TextKey } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import { ownCreditCardsInTime } from '@/services/creditCards/ownCreditCards';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import type { DeepLinkEntry } from '@/store/DeepLinkEntry';
import { showErrorSheet } from '@/store/showErrorSheet';
import { inTime } from '@/utils/inTime';
import { showMessageInfo } from '@/utils/showMessageInfo';

import type { AnyNavigation } from '../resetTo';

const { AVAILABLE, IN_WAITING_LIST, WAITING_LIST_OFFER } = EnumCreditCardStatus;
/** The bank may list cards that the customer doesn't have yet. */
const OFFERED: readonly EnumCreditCardStatus[] = [AVAILABLE, IN_WAITING_LIST, WAITING_LIST_OFFER];

function explain(title: TextKey, subtitle: TextKey): void {
  showErrorSheet({ title: getText(title), subtitle: getText(subtitle) });
}

/** Loads the card that a link's screen needs. Returns the next step: to open the screen, or to say why not. */
async function prepare(
  { stack, screen, params = {} }: DeepLinkEntry,
  navigation: AnyNavigation,
): Promise<() => void> {
  // A `state` opens the screen anew if it is open already: the screens read some parameters only once.
  const open = (given: object) => () =>
    navigation.dispatch(
      CommonActions.navigate(stack, { state: { routes: [{ name: screen, params: given }] } }),
    );

  if (screen === 'PromosScreen') {
    const [card] = await inTime(CreditCardsService.getCardActive);
    return open({ card, ...params });
  }
  const { notice, answer } = await unlessClosed(FlowTypes.CREDIT_CARDS, ownCreditCardsInTime);
  if (notice) return () => showMessageInfo(notice.body, notice.title);
  const [card] = answer;
  if (!card) throw new Error('no card');
  if (!card.token || !card.segment || OFFERED.includes(card.status))
    return () => explain('creditCardRequest.creditCard', 'creditCardStatements.creditCardNotAvailable');
  return open(screen === 'ShowStatementsScreen' ? { token: card.token, detail: card.detail } : params);
}

export async function followCardLink(entry: DeepLinkEntry, navigation: AnyNavigation): Promise<void> {
  try {
    const goOn = await prepare(entry, navigation);
    goOn();
  } catch {
    if (entry.screen === 'PromosScreen') explain('promos', 'promosServiceError');
    else
      explain(
        'creditCardRequest.creditCard',
        entry.screen === 'ShowStatementsScreen'
          ? 'creditCardStatements.errorGetLastStatementsTitle'
          : 'creditCardStatements.errorGetCreditCards',
      );
  }
}
