import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { ContactsService } from '@/services/ContactsService';
import type { ContactInfo, TransferContact } from '@/services/ContactsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferDestination } from '@/services/TransferService.types';
import { isCBU } from '@/utils/isCBU';

import { findContactByAlias, findContactByCBU } from '../findContact';
import { whyUnknown } from '../whyUnknown';

type Typed = {
  /** A CBU, CVU or alias, as the customer typed it. */
  text: string;
  currency: EnumCurrency;
  contacts: readonly TransferContact[];
  accounts: readonly SavingAccount[];
};

type Identified = { destinationAccount: TransferDestination; isNewContact: boolean };

function newDestination(info: ContactInfo, text: string): TransferDestination {
  const [holder] = info.members;
  if (!holder) throw new Error('An account without a holder');
  return {
    active: info.active,
    alias: isCBU(text) ? '' : text.toLowerCase(),
    bank: info.bankDescription,
    cbu: info.cbu,
    contactDocumentNumber: holder.cuit,
    contactName: info.ownerName,
    currency: info.currency === EnumCurrency.ARS ? EnumCurrency.ARS : EnumCurrency.USD,
    module: info.module,
    token: '',
  };
}

async function askBank({ text, currency, contacts, accounts }: Typed): Promise<Identified | string> {
  const info = await ContactsService.check({ text, currency, accounts });
  if (info.currency !== currency) {
    const own = info.currency === EnumCurrency.ARS ? 'currencies.pesos' : 'currencies.dolars';
    return getText('transfers.onlyOperatesIn', { currency: getText(own).toLowerCase() });
  }
  const saved = isCBU(text) ? undefined : findContactByCBU(info.cbu, contacts, currency);
  return saved
    ? { destinationAccount: saved, isNewContact: false }
    : { destinationAccount: newDestination(info, text), isNewContact: true };
}

/**
 * Finds out whom a typed destination belongs to, first among the contacts, then at the bank. Returns an error message
 * if it can't be paid.
 */
export async function identifyDestination(typed: Typed): Promise<Identified | string> {
  const { text, currency, contacts } = typed;
  const find = isCBU(text) ? findContactByCBU : findContactByAlias;
  const saved = find(text.toLowerCase(), contacts, currency);
  if (saved) return { destinationAccount: saved, isNewContact: false };
  try {
    return await askBank(typed);
  } catch (error) {
    return whyUnknown(error, text);
  }
}
