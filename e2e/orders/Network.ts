import { AxiosError, type AxiosInstance, CanceledError, type InternalAxiosRequestConfig } from 'axios';

import { wait } from './clock.ts';
import type { Dice } from './dice.ts';

export type Call = { method: string; path: string; url: string; headers: HeadersInit; body: string };
export type Answer = { status: number; text: string };
/** Passes a call on to the bank. */
type Ask = () => Promise<Answer>;

/**
 * What can happen to a call, in milliseconds: `there` until the bank gets it, `back` from then until the phone has the
 * answer. With `breaksAfter`, the phone gets none: instead, the connection breaks then, or a proxy answers with `status`.
 * The bank may get such a call even later, but within the 90 seconds that the app allows for.
 */
type Fate = { there?: number; back?: number; breaksAfter?: number; status?: number };

const fast = (dice: Dice): Fate => ({ there: dice.between(50, 300), back: dice.between(50, 300) });
const troubles: Record<string, (dice: Dice) => Fate> = {
  'is slow': (dice) => ({ there: dice.between(500, 12_000), back: dice.between(500, 12_000) }),
  'is lost': (dice) => ({ breaksAfter: dice.between(50, 20_000) }),
  'loses its answer': (dice) => ({ there: dice.between(50, 1000), breaksAfter: dice.between(1000, 20_000) }),
  'arrives after the connection broke'(dice) {
    const breaksAfter = dice.between(50, 10_000);
    return { there: breaksAfter + dice.between(500, 60_000), breaksAfter };
  },
  'hangs and is lost': () => ({}),
  'hangs and loses its answer': (dice) => ({ there: dice.between(50, 100_000) }),
  'is refused by a proxy': (dice) => ({
    breaksAfter: dice.between(50, 5000),
    status: dice.oneOf([502, 503]),
  }),
  'is given up by a proxy'(dice) {
    const breaksAfter = dice.between(5000, 30_000);
    return { there: dice.between(50, breaksAfter + 40_000), breaksAfter, status: dice.oneOf([502, 504]) };
  },
};

/** Now and then, the bank's archive is down for a moment: its lists are then empty. */
const isArchiveDown = () => Math.floor(Date.now() / 15_000) % 4 === 0;
const withoutRows = (text: string) =>
  text && JSON.stringify(JSON.parse(text), (_, value) => (Array.isArray(value) ? [] : value));

/** The network between one phone and the bank. It is healthy until `worsen`, and again after `heal`. */
export class Network {
  readonly #dice: Dice;
  #isHealthy = true;
  /** The share of the calls that get into trouble. */
  readonly #risk: number;
  /** As in a train, the connection is there for so long, then away for so long, and so on. */
  readonly #phase: number;
  #start = 0;
  /** Whether the phone notices that the connection is away. */
  readonly #isHonest: boolean;

  constructor(dice: Dice) {
    this.#dice = dice;
    this.#risk = dice.oneOf([0.3, 0.5]);
    this.#phase = dice.is(0.5) ? dice.between(10_000, 45_000) : Number.POSITIVE_INFINITY;
    this.#isHonest = dice.is(0.5);
  }

  worsen(): void {
    this.#isHealthy = false;
    this.#start = Date.now() - this.#dice.between(0, 60_000);
  }

  heal(): void {
    this.#isHealthy = true;
  }

  /** How long the connection will be away; 0 if it is there. */
  get #away(): number {
    const time = Date.now() - this.#start;
    const isAway = !this.#isHealthy && Math.floor(time / this.#phase) % 2 === 1;
    return isAway ? this.#phase - (time % this.#phase) : 0;
  }

  isOnline = () => !(this.#isHonest && this.#away > 0);

  /**
   * Carries the calls of an open app. `answer` returns the bank's side of a call, and `note` learns of each call in
   * trouble.
   */
  connect(
    http: AxiosInstance,
    isOpen: () => boolean,
    answer: (call: Call) => Ask,
    note: (text: string) => void,
  ) {
    http.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
      const never = new Promise<never>(() => undefined);
      if (!isOpen()) return never;
      const { pathname: path, href: url } = new URL(http.getUri(config));
      const method = config.method?.toUpperCase() ?? 'GET';
      const headers = config.headers.toJSON() as Record<string, string>;
      const ask = answer({ method, path, url, headers, body: config.data });
      const timeout = wait(config.timeout ?? 0).then(() => {
        throw new AxiosError('timeout', AxiosError.ECONNABORTED, config);
      });
      const cancelled = new Promise<never>((_, reject) => {
        config.signal?.addEventListener?.('abort', () => reject(new CanceledError()));
      });
      const given = await Promise.race([
        cancelled,
        this.#carry(ask, (trouble) => note(`  ${method} ${path} ${trouble}`)),
        timeout,
      ]);
      if (!isOpen()) return never;
      if (!given) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
      const response = { status: given.status, statusText: '', data: given.text, headers: {}, config };
      if (config.validateStatus?.(given.status)) return response;
      throw new AxiosError('Refused', undefined, config, undefined, response);
    };
  }

  /** Returns the answer that reaches the phone; `undefined` if the connection breaks. */
  async #carry(ask: Ask, tell: (trouble: string) => void): Promise<Answer | undefined> {
    const name = !this.#isHealthy && this.#dice.is(this.#risk) && this.#dice.oneOf(Object.keys(troubles));
    if (name) tell(name);
    const { there, back, breaksAfter, status } = ((name && troubles[name]) || fast)(this.#dice);

    if (there !== undefined && back !== undefined) {
      if (!(await this.#travel(there))) return void tell('is lost while the connection is away');
      const isWhole = this.#isHealthy || !isArchiveDown();
      const answer = await ask();
      const text = isWhole ? answer.text : withoutRows(answer.text);
      if (text !== answer.text) tell('is answered with empty lists');
      if (!(await this.#travel(back))) return void tell('loses its answer while the connection is away');
      return { ...answer, text };
    }
    if (there !== undefined) void wait(there).then(ask);
    if (breaksAfter === undefined) return new Promise(() => undefined);
    await wait(breaksAfter);
    return status ? { status, text: '<html>The bank does not answer</html>' } : undefined;
  }

  /** Returns whether a message arrives. While the connection is away, it gets lost or has to wait. */
  async #travel(ms: number): Promise<boolean> {
    await wait(ms);
    while (this.#away > 0) {
      const isLost = this.#dice.is(0.5);
      await wait(isLost ? this.#dice.between(0, 5000) : this.#away + this.#dice.between(0, 3000));
      if (isLost) return false;
    }
    return true;
  }
}
