import type {
  PhoneChargeRequest,
  PhoneContactEdit,
  PhoneProvider,
  PhoneTopUpAmount,
  PhoneTopUpContact,
  PhoneTopUpLoad,
} from '../../src/services/TelephonyRefillService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { dayOf } from '../frame/calendar.ts';
import { fromCents, toCents } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';

const BASE = 'api/v1/refill/telephony';
const AMOUNTS = [1000, 1500, 2000, 3000, 5000, 10_000];

/** The companies, each with the icon of its square logo. */
const COMPANIES = table<string>({
  Benteveo: 'bird',
  Calandria: 'tree',
  Hornero: 'house',
  Zorzal: 'waveform',
});
/** The number of a disconnected line, which can't be topped up. */
const CUT_OFF = '1100000000';

type PhonesFile = {
  contacts: PhoneTopUpContact[];
  /** The newest first. */
  loads: PhoneTopUpLoad[];
};

/** The numbers that customers have saved from the start. */
const firstContacts = table<PhoneTopUpContact[]>({
  cliente: [
    { phoneNumber: '1155550142', phoneOwnerFullName: 'Abuela Nelly', provider: 'Benteveo' },
    { phoneNumber: '1155550187', phoneOwnerFullName: 'Tomás Agüero', provider: 'Calandria' },
    { phoneNumber: '2215550163', provider: 'Hornero' },
  ],
});

/** Creates a customer's record. Assigns the past top-ups to the saved numbers, in turn. */
function openFile({ username }: Customer, bank: Bank): PhonesFile {
  const contacts = (firstContacts[username] ?? []).map((contact) => ({ ...contact }));
  const loads = bank.ledger
    .of(username)
    .flatMap(({ movements }) => movements.filter(({ kind }) => kind === 'phone'))
    .flatMap(({ at, amount }, index) => {
      const contact = contacts[index % contacts.length];
      if (!contact) return [];
      const { provider, ...whose } = contact;
      return [{ ...whose, created: at.slice(0, 10), amount: fromCents(-amount) }];
    });
  return { contacts, loads: loads.reverse() };
}

/** Refuses an invalid number or an unknown company. */
function check({ phoneNumber, provider }: Partial<PhoneTopUpContact>) {
  if (!/^\d{10}$/.test(phoneNumber ?? '')) throw new Refusal(422, 'INVALID_PHONE_NUMBER');
  if (!COMPANIES[provider ?? '']) throw new Refusal(422, 'INVALID_PROVIDER');
}

/** Top-ups for mobile phones. */
export const phoneTopUps = area<PerCustomer<PhonesFile>>({
  start: perCustomer(openFile),

  routes: {
    [`GET ${BASE}`]: ({ customer }, of) => of(customer).contacts,
    [`GET ${BASE}/loads`]: ({ customer }, of) => of(customer).loads,
    [`GET ${BASE}/available-amounts`]: (): PhoneTopUpAmount[] => AMOUNTS.map((value) => ({ value })),
    [`GET ${BASE}/available-providers`]: (call): PhoneProvider[] =>
      Object.entries(COMPANIES).map(([providerType, icon]) => ({
        providerType,
        logoUrl: call.picture('logo', icon),
        detailUrl: call.picture('wordmark', providerType.toLowerCase()),
      })),

    [`POST ${BASE}/`]: (call, of) => {
      const { phoneNumber = '', phoneOwnerFullName, provider = '' } = call.body<PhoneTopUpContact>();
      check({ phoneNumber, provider });
      const { contacts } = of(call.customer);
      if (contacts.some((known) => known.phoneNumber === phoneNumber))
        throw new Refusal(409, 'TELEPHONY_ALREADY_EXIST');
      contacts.push({ phoneNumber, phoneOwnerFullName, provider });
    },

    [`PUT ${BASE}/`]: (call, of) => {
      const edit = call.body<PhoneContactEdit>();
      check({ phoneNumber: edit.newPhoneNumber, provider: edit.provider });
      const { contacts } = of(call.customer);
      const contact = contacts.find(({ phoneNumber }) => phoneNumber === edit.currentPhoneNumber);
      if (!contact) throw new Refusal(404, 'TELEPHONY_NOT_FOUND');
      const isTaken = contacts.some(
        (known) => known !== contact && known.phoneNumber === edit.newPhoneNumber,
      );
      if (isTaken) throw new Refusal(409, 'TELEPHONY_ALREADY_EXIST');
      contact.phoneNumber = edit.newPhoneNumber ?? '';
      contact.phoneOwnerFullName = edit.phoneOwnerFullName;
      contact.provider = edit.provider ?? '';
    },

    [`DELETE ${BASE}/`]: (call, of) => {
      const { phoneNumber } = call.body<PhoneTopUpContact>();
      const { contacts } = of(call.customer);
      const index = contacts.findIndex((known) => known.phoneNumber === phoneNumber);
      if (index < 0) throw new Refusal(404, 'TELEPHONY_NOT_FOUND');
      contacts.splice(index, 1);
    },

    [`POST ${BASE}/amount-load`]: (call, of) => {
      const { bank, customer } = call;
      const charge = call.body<PhoneChargeRequest>();
      const { phoneNumber = '', provider = '', amount = 0 } = charge;
      check({ phoneNumber, provider });
      if (!AMOUNTS.includes(amount)) throw new Refusal(422, 'INVALID_AMOUNT');
      if (phoneNumber === CUT_OFF) throw new Refusal(422, 'PHONE_NOT_ACTIVE');
      const { contacts, loads } = of(customer);
      const owner = contacts.find((known) => known.phoneNumber === phoneNumber)?.phoneOwnerFullName;
      const { at } = bank.ledger.move({
        amount: toCents(amount),
        from: {
          account: bank.ledger.find({
            owner: customer.username,
            currency: 'ARS',
            number: String(charge.accountNumber),
            subAccount: String(charge.subOperation),
          }),
          kind: 'phone',
          description: 'Recarga de celular',
          reference: `${provider} ${phoneNumber}`,
        },
      });
      loads.unshift({ phoneOwnerFullName: owner, phoneNumber, created: dayOf(at), amount });
    },
  },

  guide: () => ({
    title: 'Recargar celulares',
    text: 'Sirve cualquier número de 10 dígitos, con cualquier compañía.',
    rows: [{ title: CUT_OFF, text: 'Una línea dada de baja: no se puede recargar' }],
  }),
});
