import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { ContactSubAccount } from '@/services/ContactsService.types';
import { ask } from '@/utils/ask';
import { capitalizeWords } from '@/utils/texts';

/** Asks the customer to confirm that a contact's account is to be deleted. */
export function askToDelete({ bank, contactName, currency, logoName }: ContactSubAccount): Promise<boolean> {
  const name = capitalizeWords(contactName).trim();
  const isBankKnown = logoName && logoName !== 'OTRO';
  const text = isBankKnown
    ? getText('contact.deleteAccountBody', {
        typeAccount: getText(isArsCurrencyCode(currency) ? 'currencies.pesos' : 'currencies.dolars'),
        trimmedBank: bank.toUpperCase().trim(),
      })
    : getText('contact.deleteAccountBody2', { name });
  const title = getText('contact.deleteAccountTitle', { name });
  return ask({ title, text, yes: getText('contact.deleteAction') });
}
