/*
 * Runs the life of each customer's credit cards, from an offer through request, delivery and
 * activation to purchases, payments and statements. One array of cards per customer is the shared
 * state: routes read it, and callbacks on the bank's clock change it later, so many effects appear
 * only when that clock moves on. `request` starts a delivery, `send` makes the card ready to
 * activate, and the activation route puts it into use or merges it into the card it upgrades. The
 * array and the cards in use are changed in place, because pending callbacks hold references to
 * them. Amounts are kept in cents and converted with `fromCents` in answers.
 */
import type {
  ActiveCard,
  BankCardMovement,
  BankCreditCard,
  CardPrivateData,
  CardStatement,
  CreditCardOffer,
  CreditCardPaymentInfo,
  PaymentReceiptEntry,
} from '../../src/services/CreditCardsService.types.ts';
import {
  boughtBetween,
  type Card,
  closings,
  entryOf,
  lastClosed,
  type Purchase,
  paidAfter,
  statementDays,
  statementOf,
} from '../cards/Card.ts';
import { debitCardInUse, shortExpiry } from '../cards/DebitCard.ts';
import { DAYS_ON_ITS_WAY, deliveryOf } from '../cards/deliveryOf.ts';
import { keepBuying, openCards } from '../cards/openCards.ts';
import { pastPayments } from '../cards/pastPayments.ts';
import { pay, watchDueDates } from '../cards/pay.ts';
import { statementDocument } from '../cards/statementDocument.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, momentOf } from '../frame/calendar.ts';
import { fromCents, toCents } from '../frame/money.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';
import { addresses } from './addresses.ts';
import { debitCards } from './debitCards.ts';

const BASE = 'api/v1/credit-cards';
/** How long the bank's answers don't show a new request, in milliseconds. The app has to remember it meanwhile. */
const DELAY = 10 * 60_000;
/** How long the bank processes a change of the payment method, in milliseconds. */
const CHANGE = 48 * 60 * 60_000;

/** Credit cards: purchases, statements, payments and requests for new cards. */
export const creditCards = area<PerCustomer<Card[]>>({
  start: perCustomer((customer, bank) => {
    // The cards start in different states, so the loop below sets up for each the events that
    // would already be pending had it reached its state through the routes.
    const cards = openCards(customer, bank.clock.today());
    for (const card of cards) {
      // The initial payments only mark that the card has a history; the list itself is replaced.
      if (card.payments.length > 0) card.payments = pastPayments(customer, bank);
      // Inactive cards are watched too, since they can still have a balance to pay.
      if (isUsed(card.status)) watchDueDates(bank, customer, card);
      // Purchases go on in the currencies the card was already used with.
      if (isInUse(card)) keepBuying(bank, card, new Set(card.purchases.map(({ currency }) => currency)));
      // `send` counts from `requestedOn`, so a card that starts on its way arrives according to
      // its request date, not a full delivery time from now.
      if (card.status === 'IN_PROGRESS') send(bank, customer, card);
      if (card.status === 'PENDING_ACTIVATION') announce(bank, customer, card);
    }
    return cards;
  }),
  guide: () => ({
    title: 'Tarjeta de crédito',
    text: 'Los clientes de este banco muestran cada estado de la tarjeta: al día, por vencer, vencida, con débito automático, dada de baja o en camino. Un pedido y una activación aparecen en las respuestas del banco a los 10 minutos, un cambio de la forma de pago vale a los 2 días, y una tarjeta nueva llega a los 3: para verlo, adelantá el reloj. Para activarla, sus últimos 4 dígitos están en «Mensajes enviados».',
  }),
  routes: {
    [`GET ${BASE}`]: (call, of): BankCreditCard[] => {
      checkCustomer(call);
      return of(call.customer).map((card) => entryOf(card, call.bank.clock.today()));
    },
    // The offer consists of the cards with status AVAILABLE, which sit in the same array as the
    // real ones. `limit` is the highest among them; the 0 in `Math.max` keeps it from being
    // -Infinity when there is no offer.
    [`GET ${BASE}/credit-cards-available`]: (call, of): CreditCardOffer => {
      checkCustomer(call);
      const cards = of(call.customer);
      const offered = cards.filter(({ status }) => status === 'AVAILABLE');
      // One approved card turns every offer into an upgrade. An inactive card doesn't, so its
      // owner is offered a new one.
      const typeCreditCardAvailable = cards.some(isInUse) ? 'UPGRADE' : 'NEW_REQUEST';
      return {
        limit: { value: fromCents(Math.max(0, ...offered.map(({ limit }) => limit))), currency: 'ARS' },
        creditCardsAvailable: offered.map(({ segment }) => ({ typeCreditCardAvailable, segment })),
      };
    },
    'GET api/v1/cards/active-cards': ({ bank, customer }, of): ActiveCard[] => {
      // The debit card comes from its own area and is added after the credit cards in use, so the
      // list has an entry even for customers without a credit card.
      const debitCard = debitCardInUse(debitCards.of(bank)(customer));
      return [
        ...of(customer)
          .filter(isInUse)
          .map(({ segment, number, expirationDate }) => ({
            cardType: 'CREDIT_CARD' as const,
            segment,
            cardNumber: number,
            expirationDate,
          })),
        { cardType: 'DEBIT_CARD', cardNumber: debitCard.number, expirationDate: shortExpiry(debitCard) },
      ];
    },
    'GET api/v1/cards/:token/card-details': (call, of): CardPrivateData => {
      const { number, expirationDate } = find(call, of(call.customer));
      const { firstName, lastName } = call.customer;
      return {
        holderName: `${firstName} ${lastName}`.toUpperCase(),
        cardNumber: number,
        expirationDate,
      };
    },
    [`GET ${BASE}/:token/account`]: (call, of) =>
      entryOf(find(call, of(call.customer)), call.bank.clock.today()),

    [`GET ${BASE}/:token/last-movements`]: (call, of) => {
      const card = find(call, of(call.customer));
      const today = call.bank.clock.today();
      // Purchases are settled after three days.
      const settled = addDays(today, -3);
      // Covers what was bought since the last closing. On the 10th, a purchase of the 7th is
      // settled and one of the 8th isn't; the dates are text in year-month-day order, so comparing
      // strings is enough.
      const latest = boughtBetween(card, lastClosed(card, today), today);
      return {
        liquidatedMovements: latest.filter(({ date }) => date <= settled).map(asMovement),
        notLiquidatedMovements: latest.filter(({ date }) => date > settled).map(asMovement),
      };
    },
    [`GET ${BASE}/:token/last-statements`]: (call, of): CardStatement[] => {
      const card = find(call, of(call.customer));
      // Statements aren't stored: each is computed from the card for its closing day. The amount
      // shown is the part in pesos.
      return statementDays(card, call.bank.clock.today()).map((finishDate) => ({
        month: finishDate,
        amount: fromCents(statementOf(card, finishDate).total.ARS),
        finishDate,
      }));
    },
    [`GET ${BASE}/:token/statements/:finishDate`]: async (call, of) => {
      const card = find(call, of(call.customer));
      const closing = call.param('finishDate');
      // Only a day from the card's own list is accepted, so no document is made for an arbitrary
      // date from the path.
      if (!statementDays(card, call.bank.clock.today()).includes(closing))
        throw new Refusal(404, 'REFERENCE_NOT_EXIST');
      return { base64: await statementDocument(card, closing, call.customer) };
    },
    // If `month` is a closing day, returns the payments until the next closing, else those of the calendar month.
    [`GET ${BASE}/payments/history`]: ({ customer, query, bank }, of): PaymentReceiptEntry[] => {
      const { month = '' } = query;
      // Decided for each card separately: the same `month` can be a closing day of one card and
      // just a day in the calendar month for another.
      const paidIn = (card: Card) =>
        statementDays(card, bank.clock.today()).includes(month)
          ? paidAfter(card, month)
          : card.payments.filter(({ date }) => date.slice(0, 7) === month.slice(0, 7));
      return of(customer)
        .flatMap(paidIn)
        .map(({ cobNumber, date, currency, amount }) => ({
          cobNumber,
          date,
          currency,
          amount: fromCents(amount),
        }));
    },

    [`GET ${BASE}/:token/payments`]: (call, of): CreditCardPaymentInfo => {
      const card = find(call, of(call.customer));
      // A pending change is shown at once, with a status that says it is in progress, though
      // `howPaid` stays in force until the change is done.
      const { paymentType, debitSize } = card.nextHowPaid ?? card.howPaid;
      // A stop holds for one closing. Once `closings` gives a later day, the stored one no longer
      // matches and the debit counts again, without anything having to reset it.
      const stopDebit = card.stoppedFor === closings(card, call.bank.clock.today(), 1)[0];
      const automaticDebit = { stopDebit, ...(debitSize && { debitSize }) };
      return { paymentType, automaticDebit, stopDebit, status: card.nextHowPaid ? 'IN_PROGESS' : 'OK' };
    },
    [`POST ${BASE}/:token/payments`]: (call, of) => {
      const card = find(call, of(call.customer));
      const { amount, debitAccount } = call.body<{
        amount: { value: number; currency: 'ARS' | 'USD' };
        debitAccount: { accountNumber: string; subOperation: string };
      }>();
      // An inactive card can still be paid until it is closed, so that its remaining debt can be
      // settled.
      if ((!isInUse(card) && card.status !== 'INACTIVE') || card.isClosed)
        throw new Refusal(422, 'CARD_NOT_ACTIVE');
      // The currency is part of the search, so dollars are paid from an account in dollars. The
      // defaults make an incomplete body fail in the lookup and not while reading a property.
      const account = call.bank.ledger.find({
        owner: call.customer.username,
        number: debitAccount?.accountNumber ?? '',
        subAccount: debitAccount?.subOperation ?? '',
        currency: amount?.currency ?? 'ARS',
      });
      pay(call.bank, card, account, toCents(amount?.value));
    },
    [`PUT ${BASE}/:token/payments`]: (call, of) => {
      const card = find(call, of(call.customer));
      const { paymentType, automaticDebit } = call.body<CreditCardPaymentInfo>();
      // One change at a time: with two pending, the callback of the first would apply its own
      // choice and delete the mark of the second.
      if (card.nextHowPaid) throw new Refusal(422, 'CHANGE_IN_PROCESS', 'Ya hay un cambio en proceso');
      if (paymentType !== 'MANUAL' && paymentType !== 'AUTOMATIC_DEBIT')
        throw new Refusal(400, 'BAD_REQUEST');
      const { debitSize } = automaticDebit ?? {};
      // `debitSize` is left out altogether when there is none, so answers don't carry an empty
      // field.
      const howPaid = { paymentType, ...(debitSize && { debitSize }) };
      card.nextHowPaid = howPaid;
      // The callback keeps this `howPaid` and removes the mark, after which the GET route reports
      // OK and a new change is accepted.
      call.bank.clock.after(CHANGE, () => {
        card.howPaid = howPaid;
        delete card.nextHowPaid;
      });
    },
    [`PUT ${BASE}/:token/payments/automatic-debit`]: (call, of) => {
      const card = find(call, of(call.customer));
      if (call.query.action !== 'STOP') throw new Refusal(400, 'BAD_REQUEST');
      // Looks at the method in force, so a change to automatic debit that is still being processed
      // can't be stopped yet.
      if (card.howPaid.paymentType !== 'AUTOMATIC_DEBIT') throw new Refusal(422, 'NO_AUTOMATIC_DEBIT');
      // Stores the closing day instead of a flag, which is what lets the stop expire by itself.
      card.stoppedFor = closings(card, call.bank.clock.today(), 1)[0] ?? '';
    },

    [`POST ${BASE}`]: (call, of) => {
      const order = call.body<Order>();
      const { documentNumber } = call.customer;
      if (order.document?.number !== documentNumber) throw new Refusal(422, 'PERSON_NOT_EXISTS');
      const { paymentType = 'MANUAL', automaticDebit } = order;
      const { debitSize } = automaticDebit ?? {};
      // Comes before the payment method is set, because it may refuse. The method then applies at
      // once, without the delay for changes, as the card isn't in use yet.
      const card = request(call, of(call.customer), order);
      card.howPaid = { paymentType, ...(debitSize && { debitSize }) };
    },
    [`POST ${BASE}/upgrade-tc`]: (call, of) => {
      const cards = of(call.customer);
      // An upgrade needs an approved card to replace. The new card takes the same way as a first
      // one, and the two are merged on activation.
      if (!cards.some(isInUse)) throw new Refusal(422, 'PRODUCT_NOT_FOUND');
      request(call, cards, call.body<Order>());
    },
    [`PUT ${BASE}/credit-card-active`]: (call, of) => {
      const { lastFourDigits = '' } = call.body<{ lastFourDigits: string }>();
      const cards = of(call.customer);
      // The length check matters because `endsWith('')` is true for any number: an empty entry
      // would otherwise match the first card.
      const card = cards.find(({ number }) => number.endsWith(lastFourDigits) && lastFourDigits.length === 4);
      if (!card) throw new Refusal(404, 'CARD_NOT_FOUND');
      const isComing = card.status === 'IN_PROGRESS' || card.status === 'PENDING_ACTIVATION';
      // The card can be activated while still on its way. `isActivated` refuses a second try
      // during the delay, when the status hasn't changed yet.
      if (!isComing || card.isActivated) throw new Refusal(409, 'CARD_SERVICES-409');
      card.isActivated = true;
      call.bank.clock.after(DELAY, () => {
        // Looked up when the delay is over, not when the customer activates, so it reflects the
        // cards at that moment.
        const before = cards.find(isInUse);
        if (before) {
          // An upgrade replaces the card before it, but keeps its purchases and payments.
          const { token, number, expirationDate, segment, limit } = card;
          // Overwrites the old object and keeps it in the list, since the due dates and further
          // purchases were set up with that very object. What isn't copied, such as `howPaid`,
          // stays as it was.
          Object.assign(before, { token, number, expirationDate, segment, limit });
        } else {
          card.status = 'APPROVED';
          watchDueDates(call.bank, call.customer, card);
          const accounts = call.bank.ledger.of(call.customer.username);
          // A new card has no purchases to take currencies from, so those of the customer's
          // accounts are used.
          keepBuying(call.bank, card, new Set(accounts.map(({ currency }) => currency)));
        }
        const cancelled = cards.filter(({ status }) => status === 'INACTIVE');
        // Empties and refills the same array. With an approved card A, its upgrade B and an
        // inactive card C, the result is A carrying B's number and limit, then C; B itself is
        // dropped.
        cards.splice(0, cards.length, before ?? card, ...cancelled);
      });
    },
    [`POST ${BASE}/waitinglist/:cuil`]: (call) => {
      // Nothing is recorded: the call succeeds if the CUIL is the customer's own.
      if (call.param('cuil') !== call.customer.cuil) throw new Refusal(403, 'FORBIDDEN');
    },

    [`GET ${BASE}/:token/tracking`]: (call, of) => {
      return deliveryOf(findSent(call, of(call.customer)), call.bank.clock.today());
    },
    [`GET ${BASE}/:token/delivery-address`]: (call, of) => {
      const { addressType } = findSent(call, of(call.customer));
      const known = addresses.of(call.bank)(call.customer);
      // Falls back to the first address when the card has no address type or none matches.
      return known.find((address) => address.addressType === addressType) ?? known[0];
    },
  },
});

type Order = {
  document: { number: string };
  coreAccountNumber: string;
  segment: Card['segment'];
  deliveryAddressType: string;
} & Partial<CreditCardPaymentInfo>;

/**
 * Stricter than `isUsed`: only an approved card can buy, be upgraded or be listed as active, while
 * an inactive one merely still has its history and debt.
 */
const isInUse = ({ status }: Card) => status === 'APPROVED';
const isUsed = (status: Card['status']) => status === 'APPROVED' || status === 'INACTIVE';

/**
 * Both values come from the app. The CUIL must be that of the customer making the call, and the
 * account is looked up under that customer; the lookup's result isn't needed.
 */
function checkCustomer({ bank, customer, query }: Call) {
  if (query.cuil !== customer.cuil) throw new Refusal(403, 'FORBIDDEN');
  bank.ledger.find({ owner: customer.username, number: query['core-account-number'] ?? '' });
}

/**
 * Callers pass only the customer's own cards, so a token of somebody else's card gives a 404. It
 * is generic so that `findSent` can search both kinds of card at once.
 */
function find<Any extends { token: string }>(call: Call, cards: readonly Any[]): Any {
  const card = cards.find(({ token }) => token === call.param('token'));
  if (!card) throw new Refusal(404, 'CARD_NOT_FOUND');
  return card;
}

/** Finds a credit or debit card by its token: both are delivered in the same way. */
const findSent = (call: Call, cards: readonly Card[]) =>
  find<Pick<Card, 'token' | 'requestedOn' | 'addressType' | 'isMissed'>>(call, [
    ...cards,
    ...debitCards.of(call.bank)(call.customer),
  ]);

const asMovement = ({ amount, currency, date, ticket, establishment }: Purchase): BankCardMovement => ({
  amount: { value: fromCents(amount), currency },
  date,
  ticket,
  establishment,
});

/** Orders a card that the bank offers to the customer, and has it delivered. */
function request(
  call: Call,
  cards: Card[],
  { segment, deliveryAddressType, coreAccountNumber }: Partial<Order>,
) {
  const { bank, customer } = call;
  const card = cards.find((each) => each.segment === segment && each.status === 'AVAILABLE');
  // `requestedOn` is set at once, while the status stays AVAILABLE for the length of `DELAY`, so
  // this also catches a second request in that time. It comes before the product check because the
  // offers are gone later, and a repeated request would then be told that the product doesn't
  // exist.
  if (cards.some(({ status, requestedOn }) => requestedOn && !isUsed(status)))
    throw new Refusal(422, 'REQUEST_IN_PROCESS');
  if (!card) throw new Refusal(422, 'PRODUCT_NOT_FOUND');
  bank.ledger.find({ owner: customer.username, number: coreAccountNumber ?? '' });
  const address = addresses
    .of(bank)(customer)
    .find(({ addressType }) => addressType === deliveryAddressType);
  if (!address) throw new Refusal(422, 'ADDRESS_NOT_FOUND');
  // The card changes only after all checks have passed, so a refused request leaves no trace.
  card.requestedOn = bank.clock.today();
  card.addressType = address.addressType;
  bank.clock.after(DELAY, () => {
    card.status = 'IN_PROGRESS';
    // Customers who are getting a card aren't offered another one.
    const kept = cards.filter(({ status }) => status !== 'AVAILABLE');
    // Changed in place, as the area's state is this array. The requested card survives because its
    // status was set just before.
    cards.splice(0, cards.length, ...kept);
    send(bank, customer, card);
  });
  return card;
}

/** Delivers a card: after some days, the customer can activate it. */
function send(bank: Bank, customer: Customer, card: Card) {
  const { clock } = bank;
  // Counts from the day of the request, so the minutes of `DELAY` don't postpone the arrival.
  clock.at(momentOf(addDays(card.requestedOn ?? clock.today(), DAYS_ON_ITS_WAY), 9), () => {
    // Without this, a card already approved would fall back to PENDING_ACTIVATION and a second
    // message would go out.
    if (card.isActivated) return; // the customer was faster
    card.status = 'PENDING_ACTIVATION';
    announce(bank, customer, card);
  });
}

/** Mails the card's last four digits, which the activation asks for: there is no real card to read them from. */
function announce({ outbox }: Bank, { username }: Customer, { number }: Card) {
  outbox.send({
    customer: username,
    channel: 'EMAIL',
    subject: 'Tu tarjeta de crédito te espera',
    text: `Tu tarjeta de crédito terminada en ${number.slice(-4)} ya está lista para que la actives.`,
  });
}
