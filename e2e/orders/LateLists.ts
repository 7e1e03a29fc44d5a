import type { Dice } from './dice.ts';

/** The bank's lists. Some banks list an order only seconds or minutes after they have carried it out. */
export class LateLists {
  readonly #dice: Dice;
  readonly #longestDelay: number;
  /** When the bank has carried out each order. */
  readonly #orders: number[] = [];
  /** When the bank last answered with each list, by its URL: the query may choose a month. */
  readonly #answeredAt = new Map<string, number>();
  /** When each entry appears in its list. */
  readonly #appearsAt = new Map<string, number>();

  constructor(dice: Dice) {
    this.#dice = dice;
    this.#longestDelay = dice.oneOf([0, 10_000, 5 * 60_000]);
  }

  /** Called when the bank has carried out an order. */
  took(): void {
    this.#orders.push(Date.now());
  }

  /** Returns the bank's answer without the entries that it doesn't list yet. */
  read(url: string, text: string): string {
    const last = this.#answeredAt.get(url) ?? Number.POSITIVE_INFINITY;
    this.#answeredAt.set(url, Date.now());
    const madeAt = this.#orders.find((at) => at >= last) ?? 0; // new entries come from the orders since
    const isListed = (entry: unknown) => {
      const name = JSON.stringify(entry);
      const appearsAt = this.#appearsAt.get(name) ?? madeAt + this.#dice.between(0, this.#longestDelay);
      this.#appearsAt.set(name, appearsAt);
      return appearsAt <= Date.now();
    };
    const visible = (_: string, value: unknown) => (Array.isArray(value) ? value.filter(isListed) : value);
    return text && JSON.stringify(JSON.parse(text), visible);
  }
}
