import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { ContactSubAccount } from '@/services/ContactsService.types';
import { noop } from '@/utils/noop';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { capitalizeWords } from '@/utils/texts';

/** Says which account of a contact is about to go. */
export function askToDelete(account: ContactSubAccount, onConfirm: () => void): void {
  const { bank, contactName, currency, logoName } = account;
  const name = capitalizeWords(contactName).trim();
  const isBankKnown = logoName && logoName !== 'OTRO';
  const body = isBankKnown
    ? getText('contact.deleteAccountBody', {
        typeAccount: getText(isArsCurrencyCode(currency) ? 'currencies.pesos' : 'currencies.dolars'),
        trimmedBank: bank.toUpperCase().trim(),
      })
    : getText('contact.deleteAccountBody2', { name });
  showMessageInfo(
    body,
    getText('contact.deleteAccountTitle', { name }),
    noop,
    onConfirm,
    false,
    getText('contact.deleteAction'),
  );
}
