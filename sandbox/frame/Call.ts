import type { Context } from 'hono';

import type { Bank } from './Bank.ts';
import type { Customer } from './Customer.ts';
import { Refusal } from './Refusal.ts';
import type { OpenSession } from './Sessions.ts';

/** One call of the app, as an area sees it. */
export class Call {
  readonly bank: Bank;
  readonly query: Readonly<Record<string, string | undefined>>;
  readonly #context: Context;
  readonly #params: Readonly<Record<string, string>>;
  readonly #body: unknown;
  readonly #session: OpenSession | undefined;

  /** `params`, the parts of the path, are taken while the call is answered: its context forgets them afterwards. */
  constructor(
    context: Context,
    params: Readonly<Record<string, string>>,
    bank: Bank,
    body: unknown,
    session: OpenSession | undefined,
  ) {
    this.bank = bank;
    this.query = context.req.query();
    this.#context = context;
    this.#params = params;
    this.#body = body;
    this.#session = session;
  }

  /** A part of the path, by the name it has in the route. */
  param(name: string): string {
    const value = this.#params[name];
    if (value === undefined) throw new Error(`The route has no :${name}`);
    return value;
  }

  header(name: string) {
    return this.#context.req.header(name);
  }

  /** Where the app finds one of the bank's pictures: an icon by its name, or a company's name written out. */
  picture = (kind: 'icon' | 'banner' | 'logo' | 'wordmark', name: string) =>
    this.address(`/sandbox/pictures/${kind}/${name}.svg`);

  /** One of the bank's own files, as the app has to ask for it. */
  address(path: string) {
    return new URL(path, this.#context.req.url).href;
  }

  /** What the app sent. Nothing has checked it: any field may be missing. */
  body<Body extends object>(): Partial<Body> {
    return (this.#body ?? {}) as Partial<Body>;
  }

  /** Who is logged in; refuses the call when nobody is. */
  get customer(): Customer {
    return this.bank.customer({ username: this.#open.username });
  }

  /** The phone that this customer calls from. */
  get device() {
    return this.#open.device;
  }

  get #open() {
    if (!this.#session) throw new Refusal(401, 'UNAUTHORIZED');
    return this.#session;
  }

  /**
   * Refuses an operation that neither the key of a secure phone nor a fresh e-mailed code confirms. Call it after
   * every other check, because it uses the code up.
   */
  confirm() {
    const { customer } = this;
    const { publicKeyOfSecurePhone, secondFactorToken } = this.body<{
      publicKeyOfSecurePhone: string;
      secondFactorToken: string;
    }>();
    if (publicKeyOfSecurePhone && customer.securePhones.includes(publicKeyOfSecurePhone)) return;
    this.bank.codes.check(
      customer.username,
      'EMAIL',
      secondFactorToken,
      `${this.#context.req.method} ${this.#context.req.path}`,
    );
  }
}
