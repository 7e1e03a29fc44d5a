import { addresses } from '../areas/addresses.ts';
import type { CustomerSeed, CustomerState } from '../customers/CustomerSeed.ts';
import type { Bank } from '../frame/Bank.ts';
import { type Customer, passwordRecord } from '../frame/Customer.ts';
import { canReceive } from '../frame/Ledger.ts';
import { Refusal } from '../frame/Refusal.ts';
import type { Opening } from './Opening.ts';
import { localitiesOf, provinces } from './places.ts';

/** The gift for an invitation, which both customers get, in cents. */
const GIFT = 500_000;

/** Turns "MUÑOZ", as documents print it, into "Muñoz". Some keyboards send the ñ as two characters: n and a tilde. */
const asWritten = (name: string) =>
  name
    .normalize()
    .toLowerCase()
    .replace(/\p{L}+/gu, (word) => word.charAt(0).toUpperCase() + word.slice(1));

/**
 * Opens both accounts and enables the login. Until the first login, the call may be repeated with another user name or
 * password: if the answer got lost, the app can't know that the accounts are open.
 */
export function becomeCustomer(bank: Bank, opening: Opening, state: CustomerState) {
  const { credentials, person, home } = opening;
  if (!credentials || !person || !home) throw new Refusal(409, 'INCOMPLETE');
  const username = credentials.username.toLowerCase();
  checkUsername(bank, opening, username);
  if (opening.customer) rename(bank, opening.customer, username);
  else opening.customer = enrol(bank, opening, username);
  Object.assign(opening.customer, { state, password: passwordRecord(credentials.password) });
}

/** Refuses a user name that another customer has, and every name once the customer has logged in. */
export function checkUsername(bank: Bank, { customer }: Opening, username: string) {
  if (customer && bank.sessions.known.has(customer.username))
    throw new Refusal(409, 'EMAIL_ALREADY_ONBOARDED');
  const owner = bank.customers.find((each) => each.username === username.toLowerCase());
  if (owner && owner !== customer) throw new Refusal(409, 'USERNAME_ALREADY_EXISTS');
}

function rename(bank: Bank, customer: Customer, username: string) {
  for (const account of bank.ledger.of(customer.username)) account.owner = username;
  customer.username = username;
}

function enrol(bank: Bank, { person, home, phone, email, friend }: Opening, username: string): Customer {
  const { number = '', names = '', lastNames = '' } = person ?? {};
  // Another opening with the same document may have ended first. Both accounts would get the same CBU.
  if (bank.customers.some(({ documentNumber }) => Number(documentNumber) === Number(number)))
    throw new Refusal(422, 'DOCUMENT_EXISTS', undefined, { step: 'CHECK_DOCUMENT_EXISTENCE' });
  const seed: CustomerSeed = {
    username,
    situation: 'Abrió su cuenta desde la app',
    firstName: asWritten(names),
    lastName: asWritten(lastNames),
    documentNumber: number,
    email,
    // No code has confirmed the number yet: the app asks for one after the login.
    phone: { areaCode: '', number: '', ...phone, validated: false },
    accounts: [
      { currency: 'ARS', balance: 0 },
      { currency: 'USD', balance: 0 },
    ],
  };
  const customer = bank.enrol(seed);
  if (home) moveIn(bank, customer, home);
  if (friend) for (const each of [customer, friend]) give(bank, each);
  return customer;
}

function moveIn(bank: Bank, customer: Customer, home: NonNullable<Opening['home']>) {
  const place = (list: typeof provinces, id: unknown) => {
    const found = list.find((each) => String(each.id) === String(id));
    return { id: String(id), description: asWritten(found?.description ?? '') };
  };
  addresses.of(bank)(customer)[0] = {
    addressType: 'REAL',
    street: home.streetName,
    gateNumber: home.streetNumber,
    floor: home.floor || '0',
    apartment: home.apartment,
    zipCode: home.postalCode,
    province: place(provinces, home.province),
    location: place(localitiesOf(home.province), home.locality),
  };
}

/** Credits the gift. Skips an account that can't receive money, so that the opening doesn't fail. */
function give(bank: Bank, { username }: Customer) {
  const account = bank.ledger.of(username).find(({ currency }) => currency === 'ARS');
  if (account && canReceive(account))
    bank.ledger.move({ amount: GIFT, to: { account, kind: 'credit', description: 'Regalo por invitación' } });
}
