import { LUMONET_URL } from '@/constants/config';
import { isArsCurrencyCode } from '@/constants/currencies';
import { bankToday, latestDay } from '@/utils/bankToday';
import { roundAmount } from '@/utils/roundAmount';

import type * as T from './ExchangeService.types';
import { HttpClient } from './http/HttpClient';
import type { SavingAccount } from './SavingAccountService.types';
import type { SecondFactorToken } from './SecondFactorToken';
import { subAccountOf } from './subAccountOf';

const EXCHANGES_URL = `${LUMONET_URL}api/v1/exchanges`;

const accountOf = (account: SavingAccount) => ({
  ...subAccountOf(account),
  alias: account.alias,
  cbu: account.cbu,
  company: account.company,
});

/** The official exchange of pesos and foreign currency. */
export const ExchangeService = {
  /** Moves money: never retry it without asking the customer. `amount` is what is debited, before taxes. */
  async doExchange(
    debitAccount: SavingAccount,
    creditAccount: SavingAccount,
    amount: number,
    rate: number,
    secondFactor: SecondFactorToken | null | undefined,
  ): Promise<void> {
    const body = {
      amount: roundAmount(amount, 3),
      creditAccount: accountOf(creditAccount),
      debitAccount: accountOf(debitAccount),
      rate,
      source: 'LUMONET_APP',
    };
    const request = await HttpClient.securePost(EXCHANGES_URL, body, secondFactor);
    await request.done();
  },

  /** Returns first the rate at which the bank buys the currency, then the one at which it sells it. */
  getCurrencyRates({
    branch,
    currency,
  }: Pick<SavingAccount, 'branch' | 'currency'>): Promise<T.ExchangeRate[]> {
    return HttpClient.get(`${EXCHANGES_URL}/rate`, { branch, currency }).list({
      currencyFrom: {},
      currencyTo: {},
    });
  },

  /** The rates of every foreign account at once. */
  async getCurrencies(accounts: readonly SavingAccount[]): Promise<T.ExchangeRates> {
    const foreign = accounts.filter(({ currency }) => !isArsCurrencyCode(currency));
    const answers = await Promise.all(foreign.map((account) => ExchangeService.getCurrencyRates(account)));
    return Object.fromEntries(
      answers
        .flat()
        .map(({ currencyFrom, currencyTo, rate, intuitiveRate, taxes = [] }) => [
          currencyFrom.currency + currencyTo.currency,
          { rate, intuitiveRate, taxes },
        ]),
    );
  },

  getExchangeOperations: (page: T.ExchangeHistoryPage): Promise<T.ExchangeHistoryItem[]> =>
    HttpClient.get(`${EXCHANGES_URL}/history`, {
      dateFrom: page.dateFrom ?? bankToday().subtract(3, 'year').startOf('year').format('YYYY-MM-DD'),
      dateTo: page.dateTo ?? latestDay(),
      page: page.pgPage,
      pageSize: page.pgSize,
    }).listIn('results', { operation: { subAccount: {} }, subAccount: {} }),
};
