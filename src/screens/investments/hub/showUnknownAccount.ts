import { getText } from '@/i18n/getText';
import { DollarMepService } from '@/services/DollarMepService';
import { storedApp } from '@/store/appSlice';
import { showErrorSheet } from '@/store/showErrorSheet';
import { parseTyped } from '@/utils/parseTyped';

/** Reads the title and the body from a message, which the bank may send as JSON. */
function wordsIn(message = ''): { title?: string; body?: string } {
  try {
    return parseTyped(message) ?? {};
  } catch {
    return {};
  }
}

/** Says that the app couldn't find out whether there is an investment account, and asks the bank again. */
export function showUnknownAccount(): void {
  const { mep, accounts } = storedApp();
  const {
    title = getText('errorCard.title'),
    body: subtitle = getText('dolarMep.error.unknownAccountStatus'),
  } = wordsIn(mep.errorMessage);
  showErrorSheet({ title, subtitle });
  const [first] = accounts;
  if (first) void DollarMepService.getClientAccount(first.account);
}
