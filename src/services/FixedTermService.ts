import { LUMONET_URL } from '@/constants/config';
import { storedApp } from '@/store/appSlice';
import { bankToday, latestDay } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';
import { hasUndefinedValues } from '@/utils/emptiness';
import Formatter from '@/utils/Formatter';
import { numbered } from '@/utils/numbered';

import type * as T from './FixedTermService.types';
import { HttpClient } from './http/HttpClient';
import { noneAt404 } from './http/noneAt404';
import { SavingAccountService } from './SavingAccountService';
import type { SavingAccount } from './SavingAccountService.types';
import type { SecondFactorToken } from './SecondFactorToken';
import { subAccountOf } from './subAccountOf';

const FIXED_TERM_URL = `${LUMONET_URL}api/v1/fixed-term`;
const MODALITY = 'TRADITIONAL';

const questionOf = ({ capital, currencyCode, term }: T.FixedTermQuestion) => ({
  capital,
  currency: currencyCode,
  modality: MODALITY,
  term,
});

function fixedTermOf(row: T.FixedTermRow & { name: string }): T.FixedTerm {
  const number = `${row.branch}-${row.account}/${row.subOperation}`;
  return {
    id: row.operation || row.name,
    operationNumber: row.operation,
    rawAccount: row.accountId,
    numberAccount: number,
    currencyCode: row.currency,
    instruction: row.instruction,
    modality: row.modality,
    capital: row.amount,
    interest: row.interests,
    tna: row.rate,
    creationDate: row.creationDate,
    expirationDate: row.endDate,
    period: row.term ?? Formatter.diff(row.creationDate, row.endDate, 'day'),
    accountNumber: number,
    amountToPay: row.amount,
    notificationStatus: row.notificationStatus,
    number: row.operation,
    statusCode: row.statusCode,
    status: row.status,
    operationDate: row.operationDate,
    statusType: row.statusType,
  };
}

type Order = {
  account: SavingAccount;
  term: number;
  capital: number;
  instruction: T.BanTotalFixedTermActionType;
  interest: number;
  rate: number;
  tokenValidate: SecondFactorToken | null;
};

const requestOf = ({ account, ...order }: Order): T.FixedTermCreateRequest => ({
  account: {
    ...subAccountOf(account),
    alias: account.alias,
    cbu: account.cbu,
    company: account.company,
  },
  capital: order.capital,
  currency: account.currency,
  instruction: order.instruction,
  interest: order.interest,
  modality: MODALITY,
  rate: order.rate,
  source: 'LUMONET_APP',
  term: order.term,
});

/** Fixed-term deposits: money invested for a number of days at a rate known beforehand. */
export const FixedTermService = {
  async simulateFixedTerm(question: T.FixedTermQuestion): Promise<T.FixedTermSimulation> {
    const row = await HttpClient.get(
      `${FIXED_TERM_URL}/simulate`,
      questionOf(question),
    ).record<T.FixedTermSimulationRow>();
    return {
      capital: row.capital,
      interest: row.interests,
      tna: row.rate,
      realPeriod: row.term,
      expirationDate: row.expirationDate,
      creationDate: row.creationDate,
      totalAmountToPay: () => row.capital + row.interests,
    };
  },

  /** Returns one row for each of the terms, except those for which the bank names no interest. */
  async multipleSimulate(question: T.FixedTermQuestion): Promise<T.FixedTermSimulationRow[]> {
    const rows = await HttpClient.get(
      `${FIXED_TERM_URL}/multiple-simulation`,
      questionOf(question),
    ).list<T.FixedTermSimulationRow>({ capital: question.capital, currency: question.currencyCode });
    return rows.filter(({ term, rate, interests }) => !hasUndefinedValues({ term, rate, interests }));
  },

  /** Moves money: never retry it without asking the customer. */
  async create(order: Order): Promise<{ operation: string }> {
    const request = await HttpClient.securePost(FIXED_TERM_URL, requestOf(order), order.tokenValidate);
    return request.record();
  },

  /** Loads the deposits of the last twelve months in every currency, though the call must name an account. */
  async pendingsPromise(dateTo = latestDay()): Promise<T.FixedTermRow[]> {
    const today = bankToday();
    const known = storedApp().accounts[0];
    const account = known ?? (await SavingAccountService.getSavingsAccount())[0];
    if (!account) throw new Error('The customer has no savings account');
    return HttpClient.get(`${FIXED_TERM_URL}/history`, {
      account: account.account,
      dateFrom: today.subtract(1, 'year').format('YYYY-MM-DD'),
      dateTo,
      operationType: account.operationType,
    })
      .list<T.FixedTermRow>({ creationDate: '', amount: 0, interests: 0 })
      .catch(noneAt404([]));
  },

  /** Loads the deposits of the last twelve months in every currency, the newest first. */
  async pendings(onlyActive = true, dateTo = latestDay()): Promise<T.FixedTerm[]> {
    const rows = numbered(
      await FixedTermService.pendingsPromise(dateTo),
      ({ creationDate, endDate, currency, amount }) => [creationDate, endDate, currency, amount].join(' '),
    );
    // The texts alone would order "01-31-2026" before "12-31-2025". They only order the deposits of one day.
    const deposits = rows
      .map(fixedTermOf)
      .sort(
        ({ creationDate: one }, { creationDate: other }) =>
          calendarDay(other).diff(calendarDay(one)) || other.localeCompare(one),
      );
    return onlyActive ? deposits.filter(({ statusType }) => statusType === 'ACTIVE') : deposits;
  },

  getOperationDate: (operationNumber: string): Promise<{ operationDate: string }> =>
    HttpClient.get(`${FIXED_TERM_URL}/details`, { operationNumber }).record(),
};
