import { AsyncLocalStorage } from 'node:async_hooks';

import { BankLists } from './BankLists.ts';
import type { SimulatedBank } from './bank.ts';
import { wait } from './clock.ts';
import type { Dice } from './dice.ts';
import { Judge, type Page, type Told } from './Judge.ts';
import type { App, Confirmation, Kind, Me, Sights } from './kinds/Kind.ts';
import { type Call, Network } from './Network.ts';
import { Phone } from './Phone.ts';

/** Each of the calls that a press makes may hang for two minutes. */
const LONGEST_PRESS = 15 * 60_000;
/** For so long, the customer tries, beside the time in which they use other apps. */
const PATIENCE = 8 * 60_000;
const LONGEST_TRIP = 5 * 60 * 60_000;
/** For so long, the network is healthy before the result is checked. Late orders have reached the bank by then. */
const REST = 3 * 60_000;
const PHONE_KEY = 'key of the secure phone';

/** The confirmation for which the app makes a call or shows something. */
const currentPage = new AsyncLocalStorage<Page>();

type Window = ReturnType<Phone['openApp']> & { app: App };

/** One customer, who makes one kind of order over an unreliable network. */
export class Customer {
  readonly judge: Judge;
  readonly #name: string;
  readonly #kind: Kind;
  readonly #bank: SimulatedBank;
  readonly #dice: Dice;
  readonly #network: Network;
  readonly #phone: Phone;
  readonly #lists: BankLists;
  #window!: Window;
  /** Those in which the app is or was open. */
  readonly #windows: Window[] = [];
  #accounts!: Me['accounts'];
  /** What the pages before the confirmation have loaded. */
  #draft: unknown;
  #page: Page | undefined;
  /** When the customer stops trying. */
  #tiredAt = 0;
  /** What the app has told while the customer used another one. `undefined` while they use this one. */
  #unread: (() => void)[] | undefined;
  /** Called when the bank has ended the session. */
  #onLoggedOut = () => {};

  constructor(name: string, kind: Kind, bank: SimulatedBank, dice: Dice) {
    this.#name = name;
    this.#kind = kind;
    this.#bank = bank;
    this.#dice = dice;
    this.#network = new Network(dice);
    this.#phone = new Phone(this.#network.isOnline);
    this.#lists = new BankLists(dice);
    this.judge = new Judge(kind.parts ?? ['order'], kind.isOnce ? 1 : 3);
    if (dice.is(0.7)) this.#record.securePhones.push(PHONE_KEY);
  }

  get #username(): string {
    return this.#kind.customer ?? 'cliente';
  }
  /** The order, as the open app makes it. */
  get #own(): Kind {
    return this.#window.app.kinds[this.#name] ?? this.#kind;
  }
  /** What the bank knows about this customer. */
  get #record() {
    return this.#bank.current().customer({ username: this.#username });
  }

  async live(): Promise<void> {
    const { judge } = this;
    await this.#openApp();
    this.#accounts = (await this.#window.app.loadAccounts()) as never;
    this.#draft = await this.#own.prepare?.(this.#me({ isOpen: true, parts: [], sent: [], done: new Set() }));
    this.#network.worsen();
    this.#tiredAt = Date.now() + PATIENCE;
    while (judge.missing.length > 0 && Date.now() < this.#tiredAt) {
      await this.#visit();
      await wait(this.#dice.between(1000, this.#dice.oneOf([4000, 60_000])));
    }
    this.#network.heal();
    await wait(REST);
    judge.end();
  }

  async #openApp(): Promise<void> {
    const phone = this.#phone.openApp();
    phone.replace('../../src/navigation/resetTo', { resetTo: () => this.#end(() => 'done') }); // the last page of an order
    const { app } = phone.load<{ app: App }>('./kinds/app');
    this.#network.connect(
      app.http,
      phone.isOpen,
      (call) => this.#callBank(call),
      (text) => this.judge.note(text),
    );
    app.start({
      onQuestion: (question) => void this.#answer(question),
      onError: (isLost) => this.#tell(() => (isLost ? 'lost' : 'not made')),
      onLoggedOut: () => {
        if (this.#window.app !== app) return;
        this.judge.note('is logged out, and logs in again');
        if (this.#page) this.#page.isOpen = false;
        if (this.#unread?.splice(0).length) this.judge.isInDoubt = true; // the login has replaced what the app told
        void this.#logIn().then(this.#onLoggedOut);
      },
    });
    this.#window = { ...phone, app };
    this.#windows.push(this.#window);
    await this.#logIn();
  }

  #logIn(): Promise<void> {
    const { username, documentNumber: dni, documentType: dniType, cuil: docId, ...known } = this.#record;
    const user = { username, dni, dniType, email: known.email, taxInfo: { docId } };
    const token = this.#bank.current().sessions.start(username);
    return this.#window.app.logIn(user, token, known.securePhones[0]);
  }

  /** Returns the function that passes a call of the app on to the bank. */
  #callBank({ method, path, url, headers, body }: Call) {
    const { movesLater, partOf, path: orders } = this.#kind;
    const page = currentPage.getStore();
    const content = JSON.parse(body ?? '{}');
    const order =
      page && method === 'POST' && orders.test(path) && this.judge.sent(page, partOf?.(content) ?? 'order');
    // Now and then, the customer buys something for the same amount.
    if (order && this.#dice.is(0.2)) this.#bank.debit(this.#username, content.amount);
    return async () => {
      const before = this.#bank.movementsOf(this.#username);
      const answer = await this.#bank.answer(url, { method, headers, body });
      if (!order) return { ...answer, text: this.#lists.read(url, answer.text) };
      // The bank may accept a repeated order without carrying it out again.
      const isTaken =
        answer.status === 200 && (movesLater || this.#bank.movementsOf(this.#username) > before);
      if (isTaken) {
        this.#lists.took();
        this.judge.took(order);
      } else this.judge.note(`  the bank does not carry it out: ${answer.text}`);
      return answer;
    };
  }

  /** Opens a confirmation, and presses its button until the order is done or patience ends. */
  async #visit(): Promise<void> {
    const { judge } = this;
    const dice = this.#dice;
    judge.note('opens a confirmation');
    if (dice.is(0.1)) this.#bank.current().sessions.endAll(this.#username);
    const page: Page = { isOpen: true, parts: judge.missing, sent: [], done: new Set() };
    this.#page = page;
    const open = async () => this.#own.open(this.#me(page), this.#draft);
    const confirmation = await this.#unlessLoggedOut(open().catch(() => undefined));
    if (!confirmation) return judge.note('it does not open');
    await wait(dice.between(1000, 20_000));
    while (page.isOpen && judge.missing.length > 0 && Date.now() < this.#tiredAt) {
      judge.note('presses the button');
      const isOver = await currentPage.run(page, () => this.#press(confirmation, page));
      if (!isOver) judge.isInDoubt = true;
      if (!isOver || !page.isOpen || dice.is(0.4)) return;
      await wait(dice.is(0.5) ? dice.between(500, 5000) : dice.between(5000, 150_000));
    }
  }

  /** Returns whether the press has ended. If not, the customer has lost patience, or was logged out. */
  async #press({ isWanted, press }: Confirmation, page: Page): Promise<boolean> {
    const { judge } = this;
    const window = this.#window;
    const isImpatient = this.#dice.is(0.35);
    const pressed = async () => {
      const secondFactor = (await isWanted()) && (await this.#typeCode());
      if (secondFactor !== false && window === this.#window && page.isOpen) await press(secondFactor);
      return true;
    };
    const end = pressed().catch((error) => {
      judge.blame('an exception escapes', error);
      return true;
    });
    const trip = this.#dice.is(0.2) ? this.#leaveApp() : Promise.resolve(true);
    const patience = isImpatient
      ? wait(this.#dice.between(1000, 100_000)).then(() => false)
      : trip.then(() => wait(LONGEST_PRESS)).then(() => false);
    const ended = new Promise<false>((resolve) => void trip.then((isThere) => isThere || resolve(false)));
    const isOver = await this.#unlessLoggedOut(Promise.race([end, patience, ended]));
    if (!(await trip)) return false;
    if (isOver === undefined) return false;
    // Whoever comes back to the result has no reason to be impatient.
    if (isOver || (isImpatient && page.done.size > 0)) return true;
    if (!isImpatient) judge.blame('a press has no end');
    const way = this.#dice.oneOf([
      'closes the app and opens it again',
      'opens the app in another window',
      'logs out and in again',
    ] as const);
    judge.note(way);
    if (way === 'logs out and in again') {
      page.isOpen = false;
      this.#window.app.logOut();
      await this.#logIn();
      return false;
    }
    if (way === 'closes the app and opens it again') this.#window.close();
    await this.#openApp();
    return false;
  }

  /** Uses another app during an order. Returns whether the page with the order is still there afterwards. */
  async #leaveApp(): Promise<boolean> {
    const { judge } = this;
    await wait(this.#dice.between(100, 20_000));
    judge.note('uses another app');
    const unread: (() => void)[] = [];
    this.#unread = unread;
    for (const window of this.#windows) window.turn('background');
    const isLong = this.#dice.is(0.3);
    const away = this.#dice.between(1000, isLong ? LONGEST_TRIP : 60_000);
    await wait(away);
    this.#tiredAt += away;
    this.#unread = undefined;
    const ends = ['the phone has ended the app', 'the session is over'] as const;
    const end = this.#dice.oneOf(isLong ? ends : (['', '', ...ends] as const));
    judge.note(`comes back${end && `, but ${end}`}`);
    if (end && this.#page) this.#page.isOpen = false;
    if (end === 'the phone has ended the app') {
      for (const window of this.#windows) window.close();
      await this.#openApp();
      return false;
    }
    for (const window of this.#windows) {
      if (end) window.app.logOut();
      window.turn('active');
    }
    if (end) await this.#logIn();
    else for (const read of unread) read();
    return !end;
  }

  /** Returns `undefined` if the bank ends the session meanwhile. */
  #unlessLoggedOut<Result>(work: Promise<Result>): Promise<Result | undefined> {
    const loggedOut = new Promise<undefined>((resolve) => {
      this.#onLoggedOut = () => resolve(undefined);
    });
    return Promise.race([work, loggedOut]);
  }

  #me(page: Page): Me {
    return {
      accounts: this.#accounts,
      parts: page.parts,
      typeCode: () => this.#typeCode(),
      prove: (channel) => this.#bank.current().codes.prove(this.#username, channel),
      onEnd: (toldOf) => this.#end(toldOf),
      onFailure: (toldOf) => this.#tell(toldOf),
    };
  }

  /** Reads the code in the e-mail and types it. A secure phone, and some orders, need none. */
  async #typeCode() {
    if (this.#kind.withSecondFactor === false || this.#record.securePhones.length > 0) return null;
    const code = this.#bank.codeFor(this.#username);
    await wait(this.#dice.between(3000, 20_000));
    return { token: code, value: code, channel: 'EMAIL' as const };
  }

  /** The app tells the customer what became of the order. */
  #tell(toldOf: (part: string) => Told): void {
    const page = currentPage.getStore();
    const read = () => {
      for (const part of page?.parts ?? []) if (page) this.judge.told(page, part, toldOf(part));
    };
    if (this.#unread) this.#unread.push(read);
    else read();
  }

  /** The app does so on a page that replaces the confirmation. */
  #end(toldOf: (part: string) => Told): void {
    const page = currentPage.getStore();
    if (page) page.isOpen = false;
    this.#tell(toldOf);
  }

  /** The app asks whether to order again. */
  async #answer({ reason, onYes, onGone }: Parameters<Sights['onQuestion']>[0]): Promise<void> {
    const { judge } = this;
    const { isOpen } = this.#window;
    const page = currentPage.getStore();
    do await wait(this.#dice.between(500, 8000));
    while (this.#unread);
    if (!page?.isOpen || !isOpen()) return;
    judge.asked(page, reason);
    const isDone = reason !== 'unsure';
    const isYes = isDone ? page.parts.every((part) => judge.missing.includes(part)) : this.#dice.is(0.4);
    judge.answered({ isDone, isYes });
    if (isYes) onYes();
    onGone();
  }
}
