import { personTypes } from '@/constants/Constants';
import { LUMONET_URL } from '@/constants/config';
import { isArsCurrencyCode, isUsdCurrencyCode } from '@/constants/currencies';
import { isCBU } from '@/utils/isCBU';
import { sortList } from '@/utils/lists';

import type * as T from './ContactsService.types';
import { HttpClient } from './http/HttpClient';
import type { SavingAccount } from './SavingAccountService.types';

const CONTACTS_URL = `${LUMONET_URL}api/v1/contacts`;

/** The customer's own account in the given currency, which the bank's calls need. Throws when there is none. */
function originOf({ currency, accounts }: Pick<T.ContactCheck, 'currency' | 'accounts'>): SavingAccount {
  const isWanted = [isArsCurrencyCode, isUsdCurrencyCode].find((isCurrency) => isCurrency(currency));
  const origin = accounts.find((account) => isWanted?.(account.currency));
  if (!origin) throw new Error(`The customer has no account in ${currency}`);
  return origin;
}

function createBodyOf({ beneficiary, text, currency, accounts, descriptionName = '' }: T.ContactCreation) {
  const origin = originOf({ currency, accounts });
  const [holder] = beneficiary.members;
  return {
    documentNumber: holder?.cuit,
    documentType: personTypes[holder?.personType as keyof typeof personTypes],
    fullName: beneficiary.ownerName,
    ownContact: holder?.cbu === origin.cbu,
    subAccount: {
      active: beneficiary.active,
      alias: isCBU(text) ? undefined : text,
      bank: beneficiary.bankDescription,
      cbu: beneficiary.cbu,
      contactDocumentNumber: holder?.cuit,
      contactName: holder?.name,
      // The account's real currency, whichever one was asked for.
      currency: beneficiary.currency,
      module: beneficiary.module,
    },
    descriptionName,
  };
}

const gaps = { fullName: '', subAccounts: [{ bank: '' }] } as const;

/** Drops deleted accounts, which some banks keep in their list, and contacts whose accounts are all deleted. */
function withoutDeleted(contact: T.TransferContact): T.TransferContact[] {
  const subAccounts = contact.subAccounts
    .filter(({ active }) => active !== false)
    .map((account) => ({ ...account, contactName: account.contactName || contact.fullName }));
  return subAccounts.length > 0 || contact.subAccounts.length === 0 ? [{ ...contact, subAccounts }] : [];
}

/** The customer's address book: whom money is sent to, and on which accounts. */
export const ContactsService = {
  async get(): Promise<T.TransferContact[]> {
    const contacts = await HttpClient.get(CONTACTS_URL).noLog().list<T.TransferContact>(gaps);
    return sortList(contacts.flatMap(withoutDeleted), 'fullName');
  },

  /** Finds the account behind a CBU, CVU or alias, and its owners. */
  async check({ currency, text, accounts }: T.ContactCheck): Promise<T.ContactInfo> {
    const { cbu } = originOf({ currency, accounts });
    const info = await HttpClient.get(`${CONTACTS_URL}/info`, {
      originCbu: cbu,
      reference: text,
      referenceType: isCBU(text) ? 'CBU' : 'ALIAS',
    }).record<Partial<T.ContactInfo>>({ members: [] });
    if (!info.cbu) throw new Error('An answer without an account');
    return { ...info, ownerName: info.ownerName || info.members?.[0]?.name || '' } as T.ContactInfo;
  },

  /** Saves an account of a contact. Returns the contact with all its accounts, including the new one. */
  async create(contact: T.ContactCreation): Promise<T.TransferContact> {
    return HttpClient.post(CONTACTS_URL, createBodyOf(contact)).noLog().record(gaps);
  },

  async deactivateSubAccount({ token }: Pick<T.ContactSubAccount, 'token'>): Promise<void> {
    const url = `${CONTACTS_URL}/activate/sub-account/${encodeURIComponent(token)}`;
    await HttpClient.put(url, { action: false }).noLog().done();
  },

  async updateContact(change: T.ContactUpdateBody): Promise<void> {
    await HttpClient.put(CONTACTS_URL, change).noLog().done();
  },
};
