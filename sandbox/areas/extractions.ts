import { randomInt } from 'node:crypto';

import type {
  Extraction,
  ExtractionContact,
  ExtractionOrderBody,
  NewExtractionContactBody,
} from '../../src/services/CashExtractionService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { dayOf } from '../frame/calendar.ts';
import type { Account } from '../frame/Ledger.ts';
import { fromCents, toCents, written } from '../frame/money.ts';
import { pageOf } from '../frame/pageOf.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

type CashFile = {
  contacts: ExtractionContact[];
  /** The oldest first. */
  orders: Extraction[];
};

const LEAST = 100;

const person = (name: string, lastName: string, documentNumber: string): ExtractionContact => ({
  name,
  lastName,
  documentNumber,
  documentType: 'DNI',
  email: `${name}.${lastName}@correo.example`.toLowerCase(),
  active: true,
});

/** The customers' initial contacts, who may take out cash for them. */
const firstContacts = table<ExtractionContact[]>({
  cliente: [person('Paula', 'Ferreyra', '33456789'), person('Mario Antonio', 'Silva', '20987654')],
});

/** Cash withdrawals without a card: contacts who may take out the cash, orders, and the PIN for the machine. */
export const extractions = area<PerCustomer<CashFile>>({
  start: perCustomer(openFile),

  routes: {
    'GET api/v1/extraction/contacts': ({ customer }, fileOf) => fileOf(customer).contacts,

    'POST api/v1/extraction/contacts': (call, fileOf) => {
      const { tokenValidate, ...contact } = call.body<NewExtractionContactBody>();
      const { contacts } = fileOf(call.customer);
      const { name = '', lastName = '', documentNumber = '', email = '' } = contact;
      if (!name || !lastName || !/^\d{8}$/.test(documentNumber) || !/.@.+\../.test(email))
        throw new Refusal(422, 'INVALID_EXTRACTION_CONTACT');
      if (contacts.some((known) => known.documentNumber === documentNumber))
        throw new Refusal(409, 'EXTRACTION_CONTACT_ALREADY_EXISTS', 'El contacto ya existe');
      // A secure phone adds a contact without a code, since its key confirms the order that follows.
      if (tokenValidate || call.customer.securePhones.length === 0)
        call.bank.codes.check(call.customer.username, 'EMAIL', tokenValidate?.token, 'extraction contact');
      const saved = { name, lastName, documentNumber, documentType: 'DNI', email, active: true };
      contacts.push(saved);
      return saved;
    },

    'GET api/v1/extractions/history': (call, fileOf) =>
      pageOf(call, fileOf(call.customer).orders.toReversed(), {
        dayOf: ({ operation }) => operation.created,
      }),

    'POST api/v1/extractions': (call, fileOf) => {
      const { bank, customer } = call;
      const body = call.body<ExtractionOrderBody>();
      const { amount = 0 } = body;
      const account = bank.ledger.find({ owner: customer.username, cbu: String(body.debitAccount?.cbu) });
      if (account.currency !== 'ARS') throw new Refusal(422, 'CURRENCIES_NOT_MATCH');
      if (!Number.isInteger(amount) || amount < LEAST) throw new Refusal(422, 'INVALID_AMOUNT');
      const receiver = receiverOf(customer, fileOf(customer), body.extractionContact?.documentNumber);
      if (account.balance < toCents(amount)) throw new Refusal(422, 'INSUFICIENT_BALANCE');
      if (bank.limits.of(account, 'EXTRACTION').left < toCents(amount))
        throw new Refusal(422, 'EXTRACTION_EXCEED_LIMIT', 'Se superó el límite diario');
      call.confirm();

      order(bank, fileOf(customer), account, receiver, amount);
      const isOwn = receiver.documentNumber === customer.documentNumber;
      bank.outbox.send({
        customer: isOwn ? customer.username : receiver.email,
        channel: 'EMAIL',
        subject: 'Tu PIN de extracción',
        text: `Tu PIN es ${String(randomInt(10_000)).padStart(4, '0')}. Usalo con tu DNI en un cajero Banelco para retirar ${written(toCents(amount))}.`,
      });
    },
  },
});

const ownContact = (customer: Customer): ExtractionContact => ({
  name: customer.firstName,
  lastName: customer.lastName,
  documentNumber: customer.documentNumber,
  documentType: customer.documentType,
  email: customer.email,
  active: false,
});

/** Returns the saved contact: its PIN goes to the saved e-mail address, not to one that the app sends. */
function receiverOf(customer: Customer, { contacts }: CashFile, documentNumber: unknown) {
  const receiver = [ownContact(customer), ...contacts].find(
    (known) => known.documentNumber === documentNumber,
  );
  if (!receiver) throw new Refusal(404, 'EXTRACTION_CONTACT_NOT_FOUND', 'No existe el contacto');
  return receiver;
}

function order(bank: Bank, file: CashFile, account: Account, receiver: ExtractionContact, amount: number) {
  const cents = toCents(amount);
  const { at } = bank.ledger.move({
    amount: cents,
    from: {
      account,
      kind: 'withdrawal',
      description: 'Extracción sin tarjeta',
      reference: `${receiver.name} ${receiver.lastName}`,
    },
  });
  bank.limits.use(account, 'EXTRACTION', cents);
  file.orders.push(recordOf(account, receiver, amount, dayOf(at)));
}

const recordOf = (
  account: Account,
  extractionContact: ExtractionContact,
  amount: number,
  created: string,
): Extraction => ({
  operation: {
    created,
    subAccount: {
      branch: account.branch,
      accountNumber: account.number,
      subAccountNumber: account.subAccount,
    },
  },
  amount,
  extractionContact,
});

/** Creates a customer's record from the past withdrawals. Every third one was collected by a contact. */
function openFile(customer: Customer, bank: Bank): CashFile {
  const contacts = [...(firstContacts[customer.username] ?? [])];
  const account = bank.ledger.of(customer.username).find(({ currency }) => currency === 'ARS');
  const orders = (account?.movements ?? [])
    .filter(({ kind }) => kind === 'withdrawal')
    .map(({ amount, at }, index) => {
      const receiver = (index % 3 === 1 && contacts[0]) || ownContact(customer);
      return recordOf(account as Account, receiver, fromCents(-amount), at.slice(0, 10));
    });
  const file = { contacts, orders };
  if (account && customer.username === 'efectivo') {
    // This customer has a low daily limit, of which a part is used today.
    bank.limits.set(account, 'EXTRACTION', toCents(10_000));
    order(bank, file, account, ownContact(customer), 4000);
  }
  return file;
}
