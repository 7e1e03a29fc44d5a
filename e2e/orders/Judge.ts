/**
 * What the app tells the customer about an order: "lost" if nobody knows, "made before" if the bank refuses a repeated
 * order.
 */
export type Told = 'done' | 'not made' | 'made before' | 'lost';

/** Why the app asks whether to order again. */
const REASONS = {
  done: 'the bank has one',
  unsure: 'one may still arrive',
  paidMeanwhile: 'the bank has more than the page knew',
};
export type Reason = keyof typeof REASONS;

type Sent = { part: string; isTaken: boolean };
type Part = { wanted: number; known: number; told: number; taken: number; isSettled: boolean };
/** An open confirmation: the payments it shall make, those sent so far, and those that the customer was told about. */
export type Page = { isOpen: boolean; parts: readonly string[]; sent: Sent[]; done: Set<string> };

/**
 * Writes down what happens in one run, and compares what the customer is told with what the bank has done. An order has
 * several parts if it makes several payments, such as one per currency.
 */
export class Judge {
  readonly timeline: string[] = [];
  readonly faults = new Set<string>();
  readonly counts = { done: 0, lost: 0, asked: 0 };
  /** Whether the result of some order got lost, or the customer didn't wait for it. */
  isInDoubt = false;
  readonly #start = Date.now();
  /**
   * How often the customer wants each part and knows that the bank has it, how often a result told them so, and how often
   * the bank really has it.
   */
  readonly #parts: Record<string, Part>;
  /** How often the customer agreed to order again though an earlier order might still arrive. */
  #risks = 0;
  /** The orders that were not made, according to the app. */
  readonly #refused: Sent[] = [];

  constructor(parts: readonly string[], wanted: number) {
    this.#parts = Object.fromEntries(
      parts.map((part) => [part, { wanted, known: 0, told: 0, taken: 0, isSettled: false }]),
    );
    if (wanted > 1) this.note(`wants this ${wanted} times`);
  }

  /** The parts that the customer still has to order. */
  get missing(): string[] {
    return Object.entries(this.#parts)
      .filter(([, { known, wanted, isSettled }]) => known < wanted && !isSettled)
      .map(([name]) => name);
  }

  note(text: string): void {
    this.timeline.push(`${((Date.now() - this.#start) / 1000).toFixed(1).padStart(7)} s  ${text}`);
  }

  blame(fault: string, error?: unknown): void {
    this.faults.add(fault);
    this.note(`FAULT: ${fault}${error instanceof Error ? `\n${error.stack}` : ''}`);
  }

  /** Called when the app sends an order. */
  sent(page: Page, part: string): Sent {
    const order = { part, isTaken: false };
    page.sent.push(order);
    return order;
  }

  /** Called when the bank has carried it out. */
  took(order: Sent): void {
    order.isTaken = true;
    const part = this.#partOf(order.part);
    part.taken += 1;
    const count = part.taken > 1 ? `, number ${part.taken}` : '';
    this.note(`  the bank has carried out the ${order.part}${count}`);
  }

  /** Called when the app tells the customer what became of a part. */
  told(page: Page, part: string, result: Told): void {
    this.note(`is told about the ${part}: ${result}`);
    if (result === 'lost') {
      this.counts.lost += 1;
      this.isInDoubt = true;
    }
    if (result === 'not made') this.#refused.push(...page.sent.filter((order) => order.part === part));
    if (result === 'made before') this.#partOf(part).isSettled = true;
    if (result !== 'done' || page.done.has(part)) return;
    page.done.add(part);
    this.#partOf(part).told += 1;
    this.#learns(part);
  }

  /** Called when the app asks whether to order again. */
  asked(page: Page, reason: Reason): void {
    this.counts.asked += 1;
    this.note(`is asked for another, since ${REASONS[reason]}`);
    const isDone = reason !== 'unsure';
    if (!isDone && !this.isInDoubt) this.blame('asked though every result was told');
    if (!isDone) return;
    const names = Object.keys(this.#parts);
    const isClear = names.length === 1 && reason === 'done';
    // Customers may know of a payment that their page didn't know.
    const isKnown = ({ taken, told }: Part) => taken <= (reason === 'done' ? told : 0);
    if (!isClear && Object.values(this.#parts).every(isKnown))
      this.blame('asked about an order that the bank does not have');
    for (const name of names) {
      const part = this.#partOf(name);
      const isNew = (order: Sent) => order.part === name && order.isTaken && !page.done.has(name);
      if (isClear) this.#learns(name);
      // The question doesn't say which order the bank has, so the customer looks at the list of payments.
      else part.known = part.taken - page.sent.filter(isNew).length;
    }
    if (isClear) page.sent = page.sent.filter(({ isTaken }) => !isTaken); // a later refusal means others
  }

  answered({ isDone, isYes }: { isDone: boolean; isYes: boolean }): void {
    this.note(isYes ? 'says yes' : 'says no');
    if (!isDone && isYes) this.#risks += 1;
  }

  /** Called when everything that was on its way has arrived. */
  end(): void {
    if (this.#refused.some(({ isTaken }) => isTaken)) this.blame('told "not made", but the bank has it');
    if (Object.values(this.#parts).some(({ taken, wanted }) => taken > wanted + this.#risks))
      this.blame('made more often than wanted');
  }

  #partOf(name: string): Part {
    const { [name]: part } = this.#parts;
    if (!part) throw new Error(`No part "${name}"`);
    return part;
  }

  #learns(name: string): void {
    const part = this.#partOf(name);
    part.known = Math.min(part.known + 1, part.wanted); // two windows may tell of the same order
    this.counts.done += 1;
    if (part.known > part.taken) this.blame('told "done", but the bank does not have it');
  }
}
