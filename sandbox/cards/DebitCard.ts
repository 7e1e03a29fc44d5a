import { createHash } from 'node:crypto';

import type { DebitCardLimit } from '../../src/services/DebitCardService.types.ts';
import type { Customer } from '../frame/Customer.ts';
import { addDays, addMonths } from '../frame/calendar.ts';
import { table } from '../frame/table.ts';
import { debitCardNumber } from './cardNumbers.ts';

/** A debit card of the practice bank, virtual or made of plastic. */
export type DebitCard = {
  token: string;
  type: 'PHYSICAL' | 'DIGITAL';
  /** INACTIVE isn't activated yet, DISABLED was replaced by the plastic card, DENUNCIATE was reported as lost. */
  status: 'ACTIVE' | 'INACTIVE' | 'DISABLED' | 'DENUNCIATE';
  number: string;
  expirationDate: string;
  /** The security code; empty until the bank has created it. */
  cvv2: string;
  /** When the customer requested a plastic card. `addressType` is the address for its delivery. */
  requestedOn?: string;
  addressType?: string;
};

const YEARS = 5;
/** Daily limits, in pesos or dollars. */
const LIMITS: DebitCardLimit[] = [
  { type: 'ATM_EXTRACTION', currency: 'ARS', amount: 150_000 },
  { type: 'BUY', currency: 'USD', amount: 1_000 },
  { type: 'BUY', currency: 'ARS', amount: 1_200_000 },
];

/** What has happened to a customer's debit cards before the start. All others just have a new virtual card. */
type Story = 'plastic' | 'renewed' | 'arrived' | 'plastic was reported' | 'reported too often';
const stories = table<Story>({
  cliente: 'plastic',
  mejora: 'plastic',
  debito: 'plastic',
  renovada: 'renewed',
  recibida: 'arrived',
  robada: 'plastic was reported',
  denuncias: 'reported too often',
});

type Kind = Pick<DebitCard, 'type' | 'status'>;

/** Adds a card to the customer's `cards`, with a number, token and security code of its own. */
export function issue(customer: Customer, cards: DebitCard[], kind: Kind, today: string): DebitCard {
  const place = cards.length + 1;
  const digest = createHash('sha256').update(`debit card ${customer.documentNumber} ${place}`).digest('hex');
  const card: DebitCard = {
    ...kind,
    token: digest.slice(0, 24),
    number: debitCardNumber(customer, place),
    expirationDate: addMonths(today, 12 * YEARS),
    cvv2: String(100 + (Number.parseInt(digest.slice(-6), 16) % 900)),
  };
  cards.push(card);
  return card;
}

/** Creates a customer's initial debit cards, the oldest first. */
export function openDebitCards(customer: Customer, today: string): DebitCard[] {
  const cards: DebitCard[] = [];
  const add = (type: DebitCard['type'], status: DebitCard['status']) =>
    issue(customer, cards, { type, status }, today);
  const story = stories[customer.username];
  if (story === 'plastic' || story === 'plastic was reported') {
    add('DIGITAL', 'DISABLED');
    add('PHYSICAL', story === 'plastic' ? 'ACTIVE' : 'DENUNCIATE').requestedOn = addDays(today, -200);
  }
  if (story === 'renewed') {
    add('DIGITAL', 'DISABLED');
    const expirationDate = addMonths(today, 1);
    const requestedOn = addMonths(expirationDate, -12 * YEARS);
    Object.assign(add('PHYSICAL', 'ACTIVE'), { expirationDate, requestedOn });
  }
  if (story === 'reported too often')
    for (let time = 0; time < REPORTS; time += 1) add('DIGITAL', 'DENUNCIATE');
  if (story !== 'plastic' && story !== 'renewed') add('DIGITAL', 'ACTIVE');
  if (story === 'arrived' || story === 'renewed')
    add('PHYSICAL', 'INACTIVE').requestedOn = addDays(today, -4);
  return cards;
}

/** How many virtual cards a customer may report in the app. */
export const REPORTS = 3;

/** Returns the card that the customer pays with: the plastic one once it is active, else the virtual one. */
export function debitCardInUse(cards: readonly DebitCard[]): DebitCard {
  const card = cards.find(({ status }) => status === 'ACTIVE');
  if (!card) throw new Error('Every customer has a debit card in use');
  return card;
}

/** "08/31" */
export const shortExpiry = ({ expirationDate }: DebitCard) =>
  `${expirationDate.slice(5, 7)}/${expirationDate.slice(2, 4)}`;

/** Converts a card to the format that the app reads. The limits are the same for everybody. */
export const entryOf = ({ token, type, status, number }: DebitCard, name: string) => ({
  token,
  type,
  status,
  number,
  name,
  limits: LIMITS,
});
