import { randomInt } from 'node:crypto';

import type {
  SubeAvailableAmount,
  SubeCard,
  SubeChargeRequest,
  SubeChargeResult,
  SubeLoad,
  SubeTotem,
} from '../../src/services/SubeService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Customer } from '../frame/Customer.ts';
import { timeOf } from '../frame/calendar.ts';
import { fromCents, toCents } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { table } from '../frame/table.ts';
import { CITIES, STREETS } from '../places.ts';

const BASE = 'api/v1/sube';
const AMOUNTS = [1000, 2000, 3000, 5000, 10_000, 20_000];
/** The first digits of every card's number. */
const ISSUER = '6061';
/** The number of a card that can be saved, but not topped up. */
const BROKEN = '6061268800000000';
const BROKEN_SAYS = 'La tarjeta está dada de baja. Acercate a un centro de atención SUBE.';

type SubeFile = {
  cards: Required<SubeCard>[];
  /** The newest first. */
  loads: SubeLoad[];
};

/** The cards that customers have saved from the start. */
const firstCards = table<Required<SubeCard>[]>({
  cliente: [
    { id: '1', cardNumber: '6061268812345678', cardOwnerFullName: 'Lucía Ferreyra' },
    { id: '2', cardNumber: '6061268887654321', cardOwnerFullName: 'Abril Ferreyra' },
  ],
});

const written = (moment: string) => moment.replace('T', ' ');

/** Creates a customer's record. Assigns the past top-ups to the saved cards. */
function openFile({ username }: Customer, bank: Bank): SubeFile {
  const cards = [...(firstCards[username] ?? [])];
  const loads = bank.ledger
    .of(username)
    .flatMap(({ movements }) => movements.filter(({ kind }) => kind === 'transport'))
    .slice(-24)
    .flatMap(({ at, amount }, index) => {
      const card = cards[index % 3 === 0 ? 1 : 0];
      return card
        ? [{ cardOwnerFullName: card.cardOwnerFullName, created: written(at), amount: fromCents(-amount) }]
        : [];
    });
  return { cards, loads: loads.reverse() };
}

/** The top-up machines: some blocks apart, in every city. */
const totems: SubeTotem[] = CITIES.flatMap(([latitude, longitude, province]) =>
  Array.from({ length: 49 }, (_, index) => {
    const [row, column] = [Math.floor(index / 7) - 3, (index % 7) - 3];
    const lot = Math.abs(row * 31 + column * 17);
    return {
      latitude: Number((latitude + row * 0.011 + (lot % 5) * 0.001).toFixed(6)),
      longitude: Number((longitude + column * 0.013 + (lot % 7) * 0.001).toFixed(6)),
      address: `${STREETS[lot % STREETS.length]} ${100 + lot * 37}`,
      province,
    };
  }),
);

const isCard = (cardNumber: unknown): cardNumber is string =>
  typeof cardNumber === 'string' && /^\d{16}$/.test(cardNumber) && cardNumber.startsWith(ISSUER);

/** Top-ups for the card of public transport. */
export const sube = area<PerCustomer<SubeFile>>({
  start: perCustomer(openFile),

  routes: {
    [`GET ${BASE}/totems`]: () => totems,
    [`GET ${BASE}/cards`]: ({ customer }, of): SubeCard[] => of(customer).cards,
    [`GET ${BASE}/loads`]: ({ customer }, of) => of(customer).loads,
    [`GET ${BASE}/card/available-amounts`]: (): SubeAvailableAmount[] => AMOUNTS.map((value) => ({ value })),

    [`GET ${BASE}/card/:cardNumber/validate-card-number`]: (call) => {
      if (!isCard(call.param('cardNumber'))) throw new Refusal(422, 'INVALID_CARD_NUMBER');
    },

    [`POST ${BASE}/card`]: (call, of) => {
      const { cardNumber, cardOwnerFullName = '' } = call.body<SubeCard>();
      const { cards } = of(call.customer);
      if (!isCard(cardNumber) || !cardOwnerFullName) throw new Refusal(422, 'INVALID_CARD');
      if (cards.some((card) => card.cardNumber === cardNumber))
        throw new Refusal(409, 'SUBE_CARD_ALREADY_EXIST');
      cards.push({ id: String(randomInt(1_000_000)), cardNumber, cardOwnerFullName });
    },

    [`DELETE ${BASE}/card`]: (call, of) => {
      const { cardNumber } = call.body<SubeCard>();
      const { cards } = of(call.customer);
      const index = cards.findIndex((card) => card.cardNumber === cardNumber);
      if (index < 0) throw new Refusal(404, 'SUBE_CARD_NOT_FOUND');
      cards.splice(index, 1);
    },

    [`POST ${BASE}/card/:cardNumber/amount-load`]: (call, of): SubeChargeResult => {
      const { bank, customer } = call;
      const { amount = 0, accountNumber, subOperation } = call.body<SubeChargeRequest>();
      const { cards, loads } = of(customer);
      const card = cards.find(({ cardNumber }) => cardNumber === call.param('cardNumber'));
      if (!card) throw new Refusal(404, 'SUBE_CARD_NOT_FOUND');
      if (!AMOUNTS.includes(amount)) throw new Refusal(400, 'INVALID_AMOUNT');
      if (card.cardNumber === BROKEN) throw new Refusal(422, 'SUBE_CARD_DISABLED', BROKEN_SAYS);
      const { transactionNum, at } = bank.ledger.move({
        amount: toCents(amount),
        from: {
          account: bank.ledger.find({
            owner: customer.username,
            currency: 'ARS',
            number: String(accountNumber),
            subAccount: String(subOperation),
          }),
          kind: 'transport',
          description: 'Carga SUBE',
          reference: `Tarjeta ${card.cardNumber.slice(0, 8).replace(/(\d{4})/, '$1 ')}`,
        },
      });
      const created = written(timeOf(at));
      loads.unshift({ cardOwnerFullName: card.cardOwnerFullName, created, amount });
      return { subeTransactionId: transactionNum, created };
    },
  },

  guide: () => ({
    title: 'Tarjetas SUBE',
    text: `Sirve cualquier número de 16 dígitos que empiece con ${ISSUER}.`,
    rows: [{ title: BROKEN, text: 'Se puede guardar, pero no cargar' }],
  }),
});
