import { AppActions, storedApp } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { startStore } from '@/store/startStore';

import { AliasService } from './AliasService';
import { HttpClient } from './http/HttpClient';
import { Request } from './http/Request';
import { SavingAccountService } from './SavingAccountService';
import type { BankAccount, SavingAccount } from './SavingAccountService.types';

const product = (currency: string, cbu: string, countableBalance = 10) =>
  ({ currency, cbu, countableBalance, branch: '7', account: '345', subAccount: '1' }) as BankAccount;

let products: BankAccount[];
let answers: Record<string, unknown>;
let asked: string[];

beforeEach(() => {
  startStore();
  SessionStore.alias = {};
  asked = [];
  answers = {
    'account/products': () => products,
    'paid-account/rate': { rate: 32.5 },
    'exchanges/rate': [{ intuitiveRate: 1465 }, { intuitiveRate: 1234.5 }],
    alias: { alias: 'casa.sol' },
  };
  jest.spyOn(Request.prototype, 'execute').mockImplementation(async function (this: Request) {
    const { url } = this as unknown as { url: string };
    const [path = ''] = Object.keys(answers).filter((ending) => url.endsWith(ending));
    asked.push(path);
    const answer = answers[path];
    if (answer instanceof Error) throw answer;
    return typeof answer === 'function' ? answer() : answer;
  });
});

const stored = () => storedApp().accounts;

/** Lets the calls go on that no caller waits for. */
const settle = () => new Promise(setImmediate);

test('accounts are stored with their rates, pesos before dollars, and without those in euros', async () => {
  products = [product('USD', '1'), product('EUR', '2'), product('ARS', '3'), product('ARS', '4')];
  const accounts = await SavingAccountService.getSavingsAccount();
  expect(accounts.map(({ cbu }) => cbu)).toEqual(['3', '4', '1']);
  await settle();
  const [pesos, , dollars] = stored();
  expect(pesos).toMatchObject({ alias: 'casa.sol', paidRate: 32.5, numberAccount: '7-345/1', symbol: '$' });
  expect(pesos).not.toHaveProperty('buyRate');
  expect(dollars).toMatchObject({ buyRate: '1.234,50', sellRate: '1.465,00', symbol: 'u$s' });
  expect(dollars).not.toHaveProperty('paidRate');
});

test('a closed account comes after the others in its currency, since the first one pays', async () => {
  const closed = { status: 'DEACTIVE' } as const;
  products = [{ ...product('ARS', '1'), ...closed }, product('USD', '2'), product('ARS', '3')];
  const accounts = await SavingAccountService.getSavingsAccount();
  expect(accounts.map(({ cbu }) => cbu)).toEqual(['3', '1', '2']);
});

test('new balances are stored at once, with the known alias and rates until new ones come', async () => {
  products = [product('USD', '1', 10)];
  await SavingAccountService.getSavingsAccount();
  await settle();
  const never = () => new Promise(() => undefined);
  answers = { ...answers, alias: never, 'exchanges/rate': never };
  products = [product('USD', '1', 50)];
  asked = [];
  for (const _ of [1, 2]) await SavingAccountService.getSavingsAccount();
  expect(stored()).toMatchObject([{ countableBalance: 50, alias: 'casa.sol', buyRate: '1.234,50' }]);
  expect(asked.filter((path) => path === 'exchanges/rate')).toHaveLength(1); // calls that hang don't pile up
});

test('an account in a currency without a symbol comes last, and shows the currency’s code', async () => {
  products = [product('BRL', '1'), product('ARS', '2')];
  const accounts = await SavingAccountService.getSavingsAccount();
  expect(accounts.map(({ symbol }) => symbol)).toEqual(['$', 'BRL']);
});

test.each(['countableBalance', 'availableBalance'])(
  'a bank that sends only the %s means both balances',
  async (sent) => {
    products = [{ ...product('ARS', '3'), countableBalance: undefined, [sent]: 80 } as never];
    const accounts = await SavingAccountService.getSavingsAccount();
    expect(accounts).toMatchObject([{ countableBalance: 80, availableBalance: 80 }]);
  },
);

test('an account’s alias is requested again until it is known', async () => {
  products = [product('ARS', '3')];
  answers.alias = new Error('down');
  for (const alias of ['', 'casa.sol', 'casa.sol']) {
    await SavingAccountService.getSavingsAccount();
    await settle();
    expect(stored()).toMatchObject([{ alias }]);
    answers.alias = { alias: 'casa.sol' };
  }
  expect(asked.filter((path) => path === 'alias')).toHaveLength(2);
});

test.each<[string, unknown, string]>([
  ['is replaced if another device has changed it', { alias: 'sol.mar' }, 'sol.mar'],
  ['stays while the bank still has the one that it replaced', { alias: 'OLD.ALIAS' }, 'casa.sol'],
  ['stays if the bank knows none', {}, 'casa.sol'],
  ['stays if the bank does not answer', new Error('down'), 'casa.sol'],
])('an alias that was just changed %s', async (_, answer, shown) => {
  products = [product('ARS', '9')];
  SessionStore.alias = { 9: 'old.alias' };
  await SavingAccountService.getSavingsAccount();
  await settle();
  SavingAccountService.setAlias('9', 'casa.sol');
  answers.alias = answer;
  await SavingAccountService.refreshAlias('9');
  expect(stored()).toMatchObject([{ alias: shown }]);
});

test('an account is listed even if its interest rate fails to load', async () => {
  products = [product('ARS', '3')];
  answers['paid-account/rate'] = new Error('down');
  expect(await SavingAccountService.getSavingsAccount()).toMatchObject([{ cbu: '3', countableBalance: 10 }]);
});

test('an older balance that comes late doesn’t replace the newer one', async () => {
  const arrive: ((of: BankAccount[]) => void)[] = [];
  answers['account/products'] = () => new Promise((resolve) => arrive.push(resolve));
  const both = [SavingAccountService.getSavingsAccount(), SavingAccountService.getSavingsAccount()];
  arrive[1]?.([product('ARS', '3', 50)]);
  await both[1];
  arrive[0]?.([product('ARS', '3', 80)]);
  await both[0];
  expect(stored()).toMatchObject([{ countableBalance: 50 }]);
});

test('refreshing one balance doesn’t stop an earlier request from updating the others', async () => {
  AppActions.setAccounts({ accounts: [{ cbu: '3' }, { cbu: '4' }] as SavingAccount[] });
  const arrive: ((of: BankAccount[]) => void)[] = [];
  answers['account/products'] = () => new Promise((resolve) => arrive.push(resolve));
  const [all, one] = [
    SavingAccountService.getSavingsAccount(),
    SavingAccountService.refreshAccountsAmount('3'),
  ];
  const products = [product('ARS', '3', 50), product('ARS', '4', 60)];
  arrive[1]?.(products);
  await one;
  arrive[0]?.(products);
  await all;
  expect(stored()).toMatchObject([{ countableBalance: 50 }, { countableBalance: 60 }]);
});

test('a refreshed balance keeps what else has changed in the store meanwhile', async () => {
  AppActions.setAccounts({ accounts: [{ cbu: '3', countableBalance: 1 }] as SavingAccount[] });
  answers['account/products'] = () => {
    AppActions.setAccounts({
      accounts: [
        { cbu: '3', countableBalance: 2, alias: 'nuevo' },
        { cbu: '4', countableBalance: 2 },
      ] as SavingAccount[],
    });
    return [product('ARS', '3', 50), product('ARS', '4', 60)];
  };
  await SavingAccountService.refreshAccountsAmount('3');
  expect(stored()).toEqual([
    { cbu: '3', countableBalance: 50, alias: 'nuevo' },
    { cbu: '4', countableBalance: 2 },
  ]);
  await expect(SavingAccountService.refreshAccountsAmount('5')).rejects.toThrow();
});

test.each([
  ['', 'securePost', { cbu: '3', currentAlias: '', newAlias: 'sol.mar', alias: 'sol.mar' }],
  ['casa.sol', 'securePut', { cbu: '3', currentAlias: 'casa.sol', newAlias: 'sol.mar' }],
] as const)('an alias that replaces "%s" is sent by %s', async (currentAlias, call, body) => {
  const send = jest.spyOn(HttpClient, call);
  await AliasService.modifyAlias('3', currentAlias, 'sol.mar', null);
  expect(send).toHaveBeenCalledWith(expect.stringMatching(/api\/v1\/alias$/), body, null);
});
