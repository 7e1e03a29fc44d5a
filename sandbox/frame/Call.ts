import type { Context } from 'hono';

import { addressIn } from './addressIn.ts';
import type { Bank } from './Bank.ts';
import type { Customer } from './Customer.ts';
import { Refusal } from './Refusal.ts';
import type { OpenSession } from './Sessions.ts';

/** A call of the app, as the areas' routes get it. */
export class Call {
  readonly bank: Bank;
  readonly query: Readonly<Record<string, string | undefined>>;
  readonly #context: Context;
  readonly #params: Readonly<Record<string, string>>;
  readonly #body: unknown;
  readonly #session: OpenSession | undefined;

  /** `params` are read in advance: a planned fault may run the call after its answer, when `context` has lost them. */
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

  /** Returns a parameter of the path, by its name in the route. */
  param(name: string): string {
    const value = this.#params[name];
    if (value === undefined) throw new Error(`The route has no :${name}`);
    return value;
  }

  header(name: string) {
    return this.#context.req.header(name);
  }

  /** Returns the URL of a picture, by the name of its icon. For a wordmark, `name` is the company's name. */
  picture = (kind: 'icon' | 'banner' | 'logo' | 'wordmark', name: string) =>
    this.address(`/sandbox/pictures/${kind}/${name}.svg`);

  /** Returns the full URL of a path of the practice bank. */
  address(path: string) {
    return addressIn(this.#context.req, path);
  }

  /** Returns the request's body, unchecked: any field may be missing or have another type. */
  body<Body extends object>(): Partial<Body> {
    return (this.#body ?? {}) as Partial<Body>;
  }

  /** The logged-in customer. Refuses the call when nobody is logged in. */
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
   * Checks the second factor: the key of a secure phone, or a fresh code from an e-mail. Call it after every other
   * check, because it uses the code up.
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
