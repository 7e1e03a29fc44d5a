import type { AxiosInstance } from 'axios';

import type { SavingAccount } from '../../../src/services/SavingAccountService.types.ts';
import type { SecondFactorToken } from '../../../src/services/SecondFactorToken.ts';
import type { Reason, Told } from '../Judge.ts';

/** The customer, as an order sees them. */
export type Me = {
  accounts: readonly [SavingAccount, ...SavingAccount[]];
  /** The payments that the customer still has to make. */
  parts: readonly string[];
  /** Reads the code in an e-mail and types it. Returns `null` on a secure phone, which needs none. */
  typeCode: () => Promise<SecondFactorToken | null>;
  /** Returns what proves that the customer has typed the code from an e-mail or a text message. */
  prove: (channel: 'EMAIL' | 'SMS') => string;
  /** Called with what the app says about each payment of the order, on a page that replaces the confirmation. */
  onEnd: (toldOf: (part: string) => Told) => void;
  /** The same while the confirmation stays open. */
  onFailure: (toldOf: (part: string) => Told) => void;
};

/** An open confirmation, with what its button does. */
export type Confirmation = {
  isWanted: () => Promise<boolean>;
  press: (secondFactor: SecondFactorToken | null) => Promise<void>;
};

/** An order that moves money. `Draft` is what the pages before the confirmation have loaded. */
export type Kind<Draft = unknown> = {
  /** Who orders. Default: "cliente". */
  customer?: string;
  /** The path of the POST that makes the order. */
  path: RegExp;
  withSecondFactor?: false;
  /** Whether the customer never wants it twice. */
  isOnce?: true;
  /** Whether the money moves on a later day. */
  movesLater?: true;
  /** The payments that one order makes, if there are several, and the one that a call makes, by its body. */
  parts?: readonly string[];
  partOf?: (body: { amount: { currency: string } }) => string;
  prepare?: (me: Me) => Promise<Draft>;
  open: (me: Me, draft: Draft) => Confirmation | Promise<Confirmation>;
};

/** What the app shows outside its pages. */
export type Sights = {
  /** A question whether to order again. */
  onQuestion: (question: { reason: Reason; onYes: () => void; onGone: () => void }) => void;
  /** An error sheet. `isLost`: nobody knows what became of the order. */
  onError: (isLost: boolean) => void;
  /** The login, after the bank has ended the session. */
  onLoggedOut: () => void;
};

/** The app's own code, without its pages. */
export type App = {
  kinds: Readonly<Record<string, Kind>>;
  http: AxiosInstance;
  start: (sights: Sights) => void;
  /** Logs a customer in. A secure phone has a key. */
  logIn: (customer: object, token: string, key?: string) => Promise<void>;
  logOut: () => void;
  loadAccounts: () => Promise<readonly SavingAccount[]>;
};
