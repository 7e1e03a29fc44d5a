import { getText } from '@/i18n/getText';
import { DollarMepService } from '@/services/DollarMepService';
import { showErrorSheet } from '@/store/showErrorSheet';
import { storeHolder } from '@/store/storeHolder';

/** The bank may send a title and a body as JSON. */
function wordsIn(message = ''): { title?: string; body?: string } {
  try {
    return JSON.parse(message) ?? {};
  } catch {
    return {};
  }
}

/** Nobody could tell whether there is an investment account. Asks again, so that trying later helps. */
export function showUnknownAccount(): void {
  const { mep, accounts } = storeHolder.current?.getState().app ?? {};
  const {
    title = getText('errorCard.title'),
    body: subtitle = getText('dolarMep.error.unknownAccountStatus'),
  } = wordsIn(mep?.errorMessage);
  showErrorSheet({ title, subtitle });
  const first = accounts?.[0];
  if (first) void DollarMepService.getClientAccount(first.account);
}
