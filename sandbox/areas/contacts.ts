/*
 * Keeps an address book for each customer, in which a contact is a person or company and holds one
 * sub-account for each CBU. References are resolved by `findDestination`, and new entries go
 * through `addTo`, whether they come from the initial aliases, the app or a finished transfer.
 * Deleting only clears a sub-account's `active` flag, so the stored book may hold more than the
 * answers show. Handlers change the stored objects directly, while answers with contacts are
 * filtered copies.
 */
import { randomUUID } from 'node:crypto';

import type {
  ContactInfo,
  ContactSubAccount,
  ContactUpdateBody,
  TransferContact,
} from '../../src/services/ContactsService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { isCbu } from '../frame/cbu.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';
import { type Destination, findDestination } from '../transfers/directory.ts';

/** The aliases of the customers' initial contacts. */
const firstContacts = table<string[]>({
  cliente: [
    'paula.ferreyra',
    'paula.dolares',
    'inmobiliaria.sur',
    'gomez.y.o.ruiz',
    'kiosco.ceibo',
    'amigo.pesos.lumo',
    'lucia.ahorros',
    'lucia.dolares',
  ],
  amigo: ['cliente.pesos.lumo'],
});

/** The customers' address books. */
export const contacts = area<PerCustomer<TransferContact[]>>({
  start: perCustomer((customer, bank) => {
    const book: TransferContact[] = [];
    for (const alias of firstContacts[customer.username] ?? []) {
      // An alias that leads nowhere is skipped, so a change in the directory shortens the initial
      // book but doesn't break the start.
      const destination = findDestination(bank, alias);
      if (destination) addTo(book, destination, { alias });
    }
    return book;
  }),

  routes: {
    'GET api/v1/contacts': ({ customer }, bookOf) => bookOf(customer).filter(hasAccounts).map(withoutDeleted),

    'GET api/v1/contacts/info': ({ bank, customer, query }) => {
      // Finding the origin account by owner and CBU ties the question to an account of this
      // customer.
      const account = bank.ledger.find({ owner: customer.username, cbu: query.originCbu });
      // Any `referenceType` other than CBU is treated as an alias, and so is a missing one.
      const destination = identify(bank, query.reference ?? '', query.referenceType === 'CBU');
      // Compares object identity, so the directory has to hand out the ledger's own account object
      // for accounts of this bank.
      if (destination.account === account) throw new Refusal(422, 'CBU_INVALID', 'Es la cuenta de origen');
      return infoOf(destination);
    },

    'POST api/v1/contacts': (call, bookOf) => {
      const { subAccount, descriptionName } = call.body<{
        subAccount: Partial<ContactSubAccount>;
        descriptionName: string;
      }>();
      // New contacts are identified by CBU only. An alias in the body is stored as a label and
      // isn't looked up.
      const destination = identify(call.bank, String(subAccount?.cbu), true);
      const book = bookOf(call.customer);
      // `addTo` would silently return the existing contact, so the duplicate has to be refused
      // before. A deleted sub-account doesn't count, which lets the customer add the same CBU
      // again.
      if (book.some(({ subAccounts }) => subAccounts.some(isOn(destination))))
        throw new Refusal(409, 'CONTACT_SUB_ACCOUNT_ALREADY_EXISTS', 'El contacto ya existe');
      return withoutDeleted(addTo(book, destination, { alias: subAccount?.alias, descriptionName }));
    },

    'PUT api/v1/contacts': (call, bookOf) => {
      const { token, descriptionName = '' } = call.body<ContactUpdateBody>();
      const contact = bookOf(call.customer).find((known) => known.token === token);
      if (!contact) throw new Refusal(404, 'CONTACT_NOT_FOUND');
      // `find` returned the stored contact, so this assignment changes the book. A missing name
      // clears the old one.
      contact.descriptionName = String(descriptionName);
    },

    'PUT api/v1/contacts/activate/sub-account/:token': (call, bookOf) => {
      // Searches deleted sub-accounts too, as this route also restores them.
      const account = bookOf(call.customer)
        .flatMap(({ subAccounts }) => subAccounts)
        .find(({ token }) => token === call.param('token'));
      if (!account) throw new Refusal(404, 'SUB_ACCOUNT_NOT_FOUND');
      // Only a literal `true` activates; any other value marks the sub-account as deleted but
      // keeps it in the book.
      account.active = call.body<{ action: boolean }>().action === true;
    },
  },
});

/** Adds the destination of a transfer to the customer's contacts, unless it is already there. */
export function rememberContact(bank: Bank, customer: Customer, destination: Destination, alias?: string) {
  addTo(contacts.of(bank)(customer), destination, { alias });
}

/**
 * Curried so that it can be passed to `some`. It ignores deleted sub-accounts, which is why they
 * don't block a new entry.
 */
const isOn =
  ({ cbu }: Destination) =>
  (account: ContactSubAccount) =>
    account.cbu === cbu && account.active;
/**
 * A contact whose sub-accounts are all deleted disappears from the list, although its name and
 * token stay in the book.
 */
const hasAccounts = ({ subAccounts }: TransferContact) => subAccounts.some(({ active }) => active);
/**
 * Returns a copy. Filtering the stored contact itself would lose the deleted sub-accounts for
 * good.
 */
const withoutDeleted = (contact: TransferContact): TransferContact => ({
  ...contact,
  subAccounts: contact.subAccounts.filter(({ active }) => active),
});

/**
 * Merges a destination into the book and can be repeated: a known holder gets no second contact,
 * and an active CBU no second sub-account. Returns the stored contact, not a copy.
 */
function addTo(
  book: TransferContact[],
  destination: Destination,
  { alias, descriptionName = '' }: { alias?: string | undefined; descriptionName?: string | undefined },
): TransferContact {
  const { holder } = destination;
  // The holder's CUIT is the key. Two accounts of one person, such as one in pesos and one in
  // dollars, therefore end up under a single contact.
  let contact = book.find(({ documentNumber }) => documentNumber === holder.cuit);
  if (!contact) {
    contact = {
      documentNumber: holder.cuit,
      documentType: holder.personType === 'LEGAL_PERSON' ? 'CUIT' : 'CUIL',
      fullName: holder.name,
      token: randomUUID(),
      subAccounts: [],
    };
    book.push(contact);
  }
  // An empty name leaves the present one alone, so a later transfer doesn't erase what the
  // customer typed.
  if (descriptionName) contact.descriptionName = String(descriptionName);
  if (contact.subAccounts.some(isOn(destination))) return contact;
  contact.subAccounts.push({
    token: randomUUID(),
    cbu: destination.cbu,
    ...(alias && { alias: String(alias) }),
    bank: destination.bank,
    currency: destination.currency,
    logoName: destination.logoName,
    active: true,
    contactName: holder.name,
    contactDocumentNumber: holder.cuit,
    module: destination.module,
  });
  return contact;
}

/** Returns the account of a CBU or alias. Refuses one that doesn't lead to an account. */
function identify(bank: Bank, reference: string, isNumber: boolean): Destination {
  // The format is checked before the directory is asked, so a malformed reference gets a 422 and a
  // well-formed but unknown one a 404.
  if (isNumber && !isCbu(reference)) throw new Refusal(422, 'CBU_INVALID', 'El CBU es inválido');
  // Six to twenty letters, digits, dots or hyphens in either case: "gomez.y.o.ruiz" has 14
  // characters and passes.
  if (!isNumber && !/^[a-z\d.-]{6,20}$/i.test(reference))
    throw new Refusal(422, 'ALIAS_CBU_INVALID', 'El alias es inválido');
  const destination = findDestination(bank, reference);
  if (!destination) throw new Refusal(404, 'REFERENCE_NOT_EXIST', 'No existe la cuenta');
  // The account was found but can't be reached. CVUs, the numbers of virtual wallets, begin with
  // 000, which decides between the two codes.
  if (destination.state === 'NOT_IN_NETWORK')
    throw new Refusal(422, destination.cbu.startsWith('000') ? 'CVU_NOT_AVAILABLE' : 'CBU_NOT_AVAILABLE');
  return destination;
}

/**
 * A blocked account isn't refused here: it is described with `active: false`, and the caller
 * decides what to do with it.
 */
const infoOf = ({ cbu, bank, currency, module, holder, state }: Destination): ContactInfo => ({
  currency,
  active: state !== 'BLOCKED',
  bankDescription: bank,
  cbu,
  ownerName: holder.name,
  module,
  members: [{ cuit: holder.cuit, name: holder.name, personType: holder.personType, cbu }],
});
