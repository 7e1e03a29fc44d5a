import type { Dice } from './dice.ts';

const ORDER_LISTS = /\/(history|loads|operations|transfer)$/;
/** How banks write the numbers in their lists of orders: as the app has sent them, or in another form. */
const forms: ((number: string, key: string) => string)[] = [
  (number) => number,
  (number) => number.replace(/^0+(?=\d+$)/, ''),
  (number, key) => (key === 'destinationCBU' ? 'paula.ferreyra' : number),
];

/**
 * The bank's lists. Some banks list an order only seconds or minutes after they have carried it out, or write its numbers
 * without their leading zeros, or an alias instead of a CBU.
 */
export class BankLists {
  readonly #dice: Dice;
  readonly #longestDelay: number;
  readonly #formOf: (typeof forms)[number];
  /** When the bank has carried out each order. */
  readonly #orders: number[] = [];
  /** When the bank last answered with each list, by its URL: the query may choose a month. */
  readonly #answeredAt = new Map<string, number>();
  /** When each entry appears in its list. */
  readonly #appearsAt = new Map<string, number>();

  constructor(dice: Dice) {
    this.#dice = dice;
    this.#longestDelay = dice.oneOf([0, 10_000, 5 * 60_000]);
    this.#formOf = dice.oneOf(forms);
  }

  /** Called when the bank has carried out an order. */
  took(): void {
    this.#orders.push(Date.now());
  }

  /** Returns the bank's answer in its own form, without the entries that it doesn't list yet. */
  read(url: string, text: string): string {
    const last = this.#answeredAt.get(url) ?? Number.POSITIVE_INFINITY;
    this.#answeredAt.set(url, Date.now());
    const madeAt = this.#orders.find((at) => at >= last) ?? 0; // new entries come from the orders since
    const isListed = (entry: { id?: unknown } | null) => {
      const name = JSON.stringify(entry?.id ?? entry); // a listed order stays there when the bank settles it
      const appearsAt = this.#appearsAt.get(name) ?? madeAt + this.#dice.between(0, this.#longestDelay);
      this.#appearsAt.set(name, appearsAt);
      return appearsAt <= Date.now();
    };
    const visible = (_: string, value: unknown) => (Array.isArray(value) ? value.filter(isListed) : value);
    // Each order's own token stays, since the app sends it back.
    const written = (key: string, value: unknown) =>
      typeof value === 'string' && key !== 'token' ? this.#formOf(value, key) : value;
    const isOfOrders = ORDER_LISTS.test(new URL(url).pathname);
    return text && JSON.stringify(JSON.parse(text, isOfOrders ? written : undefined), visible);
  }
}
