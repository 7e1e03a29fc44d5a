import type { DebitCardDetail, DebitCard as ListedCard } from '../../src/services/DebitCardService.types.ts';
import { type DebitCard, entryOf, issue, openDebitCards, REPORTS } from '../cards/DebitCard.ts';
import { DAYS_ON_ITS_WAY } from '../cards/deliveryOf.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, momentOf } from '../frame/calendar.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { addresses } from './addresses.ts';

const BASE = 'api/v1/debit-cards';
/** How long a new card has no security code, in milliseconds. The app shows the card before that. */
const MAKING_A_CODE = 60_000;

/**
 * All customers' debit cards. Other areas get the card that a customer pays with by
 * `debitCardInUse(debitCards.of(bank)(customer))`.
 */
export const debitCards = area<PerCustomer<DebitCard[]>>({
  start: perCustomer((customer, bank) => {
    const cards = openDebitCards(customer, bank.clock.today());
    for (const card of cards) if (card.status === 'INACTIVE') announce(bank, customer, card);
    return cards;
  }),
  guide: () => ({
    title: 'Tarjeta de débito',
    text: 'Todos empiezan con una tarjeta virtual y pueden pedir la física, que llega a los 3 días: adelantá el reloj. Para activarla, sus últimos 4 dígitos están entonces en «Mensajes enviados». El código de seguridad de una tarjeta virtual nueva tarda un minuto.',
  }),
  routes: {
    [`GET ${BASE}/:account`]: (call, of): ListedCard[] => {
      checkAccount(call, call.param('account'));
      return of(call.customer).map((card) => entryOf(card, nameOf(call.customer)));
    },
    [`GET ${BASE}/:token/details`]: (call, of): DebitCardDetail => {
      const { type, number, expirationDate, cvv2 } = find(of(call.customer), call.param('token'));
      // The security code of a plastic card is only on its back.
      return { name: nameOf(call.customer), number, expirationDate, ...(type === 'DIGITAL' && { cvv2 }) };
    },

    [`POST ${BASE}`]: (call, of) => {
      const { bank, customer } = call;
      const { brand, coreAccountNumber, deliveryAddressType, document } = call.body<{
        brand: string;
        coreAccountNumber: string;
        deliveryAddressType: string;
        document: { type: string; number: string };
      }>();
      checkAccount(call, coreAccountNumber);
      if (document?.number !== customer.documentNumber) throw new Refusal(422, 'PERSON_NOT_EXISTS');
      if (brand !== 'VISA') throw new Refusal(400, 'BAD_REQUEST');
      const known = addresses.of(bank)(customer);
      if (!known.some(({ addressType }) => addressType === deliveryAddressType))
        throw new Refusal(422, 'ADDRESS_NOT_FOUND');
      const cards = of(customer);
      if (cards.some(({ type, status }) => type === 'PHYSICAL' && status !== 'DENUNCIATE'))
        throw new Refusal(422, 'REQUEST_IN_PROCESS');
      const today = bank.clock.today();
      const card = issue(customer, cards, { type: 'PHYSICAL', status: 'INACTIVE' }, today);
      Object.assign(card, { requestedOn: today, addressType: deliveryAddressType });
      announce(bank, customer, card);
    },
    [`PUT ${BASE}/activate`]: (call, of) => {
      const { cardDigits, coreAccountNumber, token } = call.body<{
        cardDigits: string;
        coreAccountNumber: string;
        token: string;
      }>();
      checkAccount(call, coreAccountNumber);
      const cards = of(call.customer);
      const card = find(cards, token);
      if (card.status !== 'INACTIVE') throw new Refusal(422, 'CARD_NOT_INACTIVE');
      if (card.number.slice(-4) !== cardDigits) throw new Refusal(409, 'DIGITS_NOT_MATCH');
      for (const other of cards) if (other.status === 'ACTIVE') other.status = 'DISABLED';
      card.status = 'ACTIVE';
    },
    [`PUT ${BASE}/:token/reset-pin`]: (call, of) => {
      const { type, status } = find(of(call.customer), call.param('token'));
      if (type !== 'PHYSICAL' || status !== 'ACTIVE') throw new Refusal(422, 'CARD_NOT_ACTIVE');
    },
    [`PUT ${BASE}`]: (call, of) => {
      const { bank, customer } = call;
      const { coreAccountNumber, from, to, token } = call.body<Record<string, string>>();
      checkAccount(call, coreAccountNumber);
      const cards = of(customer);
      const card = find(cards, token);
      if (from !== card.status || to !== 'DENUNCIATE') throw new Refusal(409, 'CARD_STATUS_NOT_MATCH');
      const reports = cards.filter(({ type, status }) => type === 'DIGITAL' && status === 'DENUNCIATE');
      if (card.type !== 'DIGITAL' || reports.length >= REPORTS) throw new Refusal(422, 'REPORTS_EXCEEDED');
      card.status = 'DENUNCIATE';
      const next = issue(customer, cards, { type: 'DIGITAL', status: 'ACTIVE' }, bank.clock.today());
      const { cvv2 } = next;
      next.cvv2 = '';
      bank.clock.after(MAKING_A_CODE, () => {
        next.cvv2 = cvv2;
      });
    },
  },
});

const nameOf = ({ firstName, lastName }: Customer) => `${firstName} ${lastName}`;

function checkAccount({ bank, customer }: Call, number = '') {
  bank.ledger.find({ owner: customer.username, number });
}

function find(cards: DebitCard[], wanted: string | undefined): DebitCard {
  const card = cards.find(({ token }) => token === wanted);
  if (!card) throw new Refusal(404, 'CARD_NOT_FOUND');
  return card;
}

/** Mails the card's last four digits, which the activation asks for: there is no real card to read them from. */
function announce({ clock, outbox }: Bank, { username }: Customer, { number, requestedOn }: DebitCard) {
  clock.at(momentOf(addDays(requestedOn ?? clock.today(), DAYS_ON_ITS_WAY), 9), () =>
    outbox.send({
      customer: username,
      channel: 'EMAIL',
      subject: 'Tu tarjeta de débito te espera',
      text: `Tu tarjeta de débito terminada en ${number.slice(-4)} ya está lista para que la actives.`,
    }),
  );
}
