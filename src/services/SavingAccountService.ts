import { LUMONET_URL } from '@/constants/config';
import { CurrencySymbol, EnumCurrency, isArsCurrencyCode, symbolOf } from '@/constants/currencies';
import { AppActions, storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import Formatter from '@/utils/Formatter';
import { briefly } from '@/utils/openCalls';
import { isEqualIgnoreCase, makeNumberAccount } from '@/utils/texts';

import { AliasService } from './AliasService';
import { ExchangeService } from './ExchangeService';
import { HttpClient } from './http/HttpClient';
import { newestAnswer } from './newestAnswer';
import { perSession } from './perSession';
import type * as T from './SavingAccountService.types';

const ACCOUNT_URL = `${LUMONET_URL}api/v1/account`;
const RATE_URL = `${LUMONET_URL}api/v1/saving-account/paid-account/rate`;

/** Tokens come from the bank and may hold any character. */
const urlOf = (token: string) => `${ACCOUNT_URL}/${encodeURIComponent(token)}`;

async function getProducts(): Promise<T.BankAccount[]> {
  const products = await HttpClient.get(`${ACCOUNT_URL}/products`).noLog().list<T.BankAccount>({
    account: '',
    branch: '',
    subAccount: '',
    cbu: '',
    currency: '', // its amounts get no sign, rather than that of pesos
  });
  // If the bank sends only one balance, it counts for both: an absent one would be shown as zero.
  return products.map(({ countableBalance, availableBalance, ...product }) => ({
    ...product,
    countableBalance: countableBalance ?? availableBalance,
    availableBalance: availableBalance ?? countableBalance,
  }));
}

async function askAlias(cbu: string): Promise<string> {
  const { alias } = await AliasService.getAlias(cbu).catch(() => ({ alias: '' })); // the next load asks again
  SessionStore.alias[cbu] ||= alias; // the customer may have changed it meanwhile
  return SessionStore.alias[cbu];
}

/** An account's interest or exchange rates. If they can't be loaded, old exchange rates disappear. */
async function pricesOf(account: T.BankAccount) {
  const isInPesos = isArsCurrencyCode(account.currency);
  try {
    return isInPesos
      ? { paidRate: await SavingAccountService.getPaidAccountRate() }
      : await SavingAccountService.getExchangeRates(account);
  } catch {
    return isInPesos ? {} : { buyRate: '', sellRate: '' };
  }
}

/** Pesos first, then dollars. */
const orderOf = (symbol: string) =>
  symbol === CurrencySymbol.ARS ? 1 : symbol === CurrencySymbol.USD ? 2 : 3;

/** Returns an account's alias as the app shows it. */
const shownAlias = (cbu: string) =>
  SessionStore.alias[cbu] || (storedApp().accounts.find((account) => account.cbu === cbu)?.alias ?? '');

/** Completes the bank's record. What comes later is taken from the account as it was known before. */
function accountOf(product: T.BankAccount): T.SavingAccount {
  const { branch, account, subAccount, cbu, currency, operationTypeDescription } = product;
  const known = storedApp().accounts.find((each) => each.cbu === cbu);
  const symbol = symbolOf(currency) ?? currency;
  return {
    ...known,
    ...product,
    alias: shownAlias(cbu),
    symbol,
    name: operationTypeDescription,
    numberAccount: makeNumberAccount(branch, account, subAccount),
    numberAccountTicket: `${branch}-${account}`,
    isInvestAccount: false,
    order: orderOf(symbol),
  };
}

/** The aliases that were replaced during this session, by CBU. The bank may go on answering with them for a while. */
const replacedAliases = perSession(() => new Map<string, string>());

/** Adds details to an account in the store. */
const amend = (cbu: string, details: Partial<T.SavingAccount>) =>
  AppActions.setAccounts({
    accounts: storedApp().accounts.map((each) => (each.cbu === cbu ? { ...each, ...details } : each)),
  });

/** Loads what an account can be shown without: its alias and its rates. */
async function askDetails(account: T.SavingAccount): Promise<void> {
  const { cbu } = account;
  const alias = SessionStore.alias[cbu]
    ? undefined
    : askAlias(cbu).then((known) => amend(cbu, { alias: known }));
  await Promise.all([alias, pricesOf(account).then((prices) => amend(cbu, prices))]);
}

/** The details on their way, by CBU. In the next session, these promises never settle. */
const detailsAsked = perSession(() => new Map<string, Promise<void>>());

type ResultsPage = { page: number; totalPages: number; totalItems: number; results: T.Movement[] };

const movementOf = (movement: T.Movement): T.Movement => ({
  date: movement.date,
  operationDate: movement.operationDate,
  transactionNum: movement.transactionNum,
  movementCode: movement.movementCode,
  description: movement.description,
  reference: movement.reference,
  amount: movement.amount,
  balance: movement.balance,
  didi: movement.didi,
  categoryTitle: movement.categoryTitle,
});

/** Numbers the categories, as the bank expects them in the URL: `categories[0]=…&categories[1]=…`. */
function queryOf({ categories = [], ...filter }: T.MovementsFilter): Record<string, unknown> {
  return {
    ...filter,
    ...Object.fromEntries(categories.map((category, index) => [`categories[${index}]`, category])),
  };
}

async function getPage(filter: T.MovementsFilter, path: string): Promise<T.MovementsPage> {
  const page = await HttpClient.get(
    `${urlOf(filter.accountNumber)}/${path}`,
    queryOf(filter),
  ).record<ResultsPage>({ results: [{ description: '', reference: '' }] });
  return {
    actualPage: page.page,
    totalPages: page.totalPages,
    totalItems: page.totalItems,
    movements: page.results.map(movementOf),
  };
}

const getTotals = (filter: T.MovementsFilter, path: string): Promise<T.MovementsTotals> =>
  HttpClient.get(`${urlOf(filter.accountNumber)}/${path}`, queryOf(filter)).record({
    income: 0, // a month without any may lack the sum
    expenses: 0,
  });

const keepNewest = newestAnswer<T.SavingAccount[]>((accounts) => AppActions.setAccounts({ accounts }));

async function askAccounts(): Promise<T.SavingAccount[]> {
  const products = await getProducts();
  const shown = products.filter(({ currency }) => currency !== EnumCurrency.EUR);
  const isClosed = ({ status }: T.SavingAccount) => Number(status === 'DEACTIVE');
  return shown
    .map(accountOf)
    .sort((one, other) => one.order - other.order || isClosed(one) - isClosed(other)); // the first one pays
}

/** Reloads the balance of one account. Returns the store's current list with that balance in it. */
async function askAmountOf(cbu: string): Promise<T.SavingAccount[]> {
  const products = await getProducts();
  const fresh = products.find((product) => product.cbu === cbu);
  const accounts = storedApp().accounts;
  if (!fresh || !accounts.some((account) => account.cbu === cbu)) throw new Error('The account is gone');
  const { countableBalance } = fresh;
  return accounts.map((account) => (account.cbu === cbu ? { ...account, countableBalance } : account));
}

/** The customer's savings accounts. Every screen reads the list from the store, where a load puts it. */
export const SavingAccountService = {
  /** Loads the accounts with their balances. In the store, their aliases and rates follow. */
  async getSavingsAccount(): Promise<T.SavingAccount[]> {
    const accounts = await SavingAccountService.getBalances();
    for (const account of accounts) void SavingAccountService.loadDetails(account);
    return accounts;
  },

  /** Loads alias and rates into the store. Joins a load under way: calls that hang would take up all connections. */
  loadDetails(account: T.SavingAccount): Promise<void> {
    const asked = detailsAsked();
    const { cbu } = account;
    const details = asked.get(cbu) ?? briefly(() => askDetails(account)).finally(() => asked.delete(cbu));
    asked.set(cbu, details);
    return details;
  },

  /** Stores an alias that has just been changed. */
  setAlias(cbu: string, alias: string): void {
    replacedAliases().set(cbu, shownAlias(cbu));
    SessionStore.alias[cbu] = alias;
    amend(cbu, { alias });
  },

  /** Looks whether the alias has changed late or on another device. Without an answer, the known one stays. */
  async refreshAlias(cbu: string): Promise<void> {
    const before = shownAlias(cbu);
    const { alias } = await briefly(() => AliasService.getAlias(cbu)).catch(() => ({ alias: before }));
    const known = [before, replacedAliases().get(cbu) ?? ''];
    const isNew = alias && !known.some((each) => isEqualIgnoreCase(alias, each));
    if (isNew && shownAlias(cbu) === before) SavingAccountService.setAlias(cbu, alias);
  },

  /** Loads the accounts with their balances only, in a single call. Aliases and rates stay as they were. */
  getBalances: (): Promise<T.SavingAccount[]> => keepNewest(askAccounts),

  async getExchangeRates(
    account: Pick<T.BankAccount, 'branch' | 'currency'>,
  ): Promise<Pick<T.SavingAccount, 'buyRate' | 'sellRate'>> {
    const [sale, purchase] = await ExchangeService.getCurrencyRates(account);
    if (!sale?.intuitiveRate || !purchase?.intuitiveRate) throw new Error('A price is missing');
    return {
      buyRate: Formatter.currency(purchase.intuitiveRate, '', 2),
      sellRate: Formatter.currency(sale.intuitiveRate, '', 2),
    };
  },

  async getPaidAccountRate(): Promise<string | number> {
    const { rate } = await HttpClient.get(RATE_URL, {}).record<{ rate: string | number }>();
    return rate;
  },

  getLimits: ({ token }: Pick<T.SavingAccount, 'token'>, limitType: T.LimitType): Promise<T.AccountLimits> =>
    HttpClient.get(`${urlOf(token)}/limit`, { limitType }).record(),

  unsubscribe: (): Promise<unknown> => HttpClient.post(`${ACCOUNT_URL}/unsubscribe`, {}).done(),

  getMovements: (filter: T.MovementsFilter) => getPage(filter, 'movements'),
  getMovementsByCategories: (filter: T.MovementsFilter) => getPage(filter, 'movementsByCategories'),
  getMovementsTotalizer: (filter: T.MovementsFilter) => getTotals(filter, 'movementsTotalizer'),
  getMovementsTotalizerByCategories: (filter: T.MovementsFilter) =>
    getTotals(filter, 'movementsTotalizerByCategory'),

  getStatements: ({ account, subAccount }: T.SavingAccount): Promise<T.Statement[]> =>
    HttpClient.get(`${urlOf(account)}/statements/availables`, { subAccount }).list(),

  /** The document, as a PDF in Base64. */
  getStatementsById: (account: T.SavingAccount, date: string): Promise<{ data: string }> =>
    HttpClient.get(`${urlOf(account.account)}/statements`, {
      branch: account.branch,
      currency: account.currency,
      module: account.module,
      date,
      operation: account.operationType,
      subOperation: account.subAccount,
    }).record(),

  transferEnabled: ({ token }: Pick<T.SavingAccount, 'token'>): Promise<boolean> =>
    HttpClient.get(`${urlOf(token)}/transfer/enabled`).flag(),

  async refreshAccountsAmount(cbu: string): Promise<void> {
    await keepNewest(() => askAmountOf(cbu), { isPart: true });
  },
};
