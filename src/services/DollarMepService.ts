import { LUMONET_URL } from '@/constants/config';
import type { MepTermType } from '@/constants/EnumInvestments';
import { AppActions } from '@/store/appSlice';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';

import type * as T from './DollarMepService.types';
import { isRecord } from './http/complete';
import { HttpClient } from './http/HttpClient';
import { ServiceError } from './http/ServiceError';
import { newestAnswer } from './newestAnswer';
import type { SavingAccount } from './SavingAccountService.types';
import type { SecondFactorToken } from './SecondFactorToken';
import { saveDocument } from './saveDocument';
import { subAccountOf } from './subAccountOf';

const API_URL = `${LUMONET_URL}api/v1`;
const EXCHANGES_URL = `${API_URL}/exchanges/dollar-mep`;
const INVESTMENTS_URL = `${API_URL}/investments/dolar-mep`;

const accountOf = (account: SavingAccount) => ({ ...subAccountOf(account), cbu: account.cbu });

async function operate(
  url: string,
  body: object,
  secondFactor: SecondFactorToken | null | undefined,
): Promise<unknown> {
  const request = await HttpClient.securePost(url, body, secondFactor);
  return request.done();
}

const askTenure = (account: string) => HttpClient.get(`${INVESTMENTS_URL}/tenure`, { account });

/** Groups consecutive dates of one year, so the list's order stays. */
function groupByYear(dates: readonly string[]): T.MepStatementYear[] {
  const years: T.MepStatementYear[] = [];
  for (const date of dates) {
    const title = calendarDay(date).format('YYYY');
    const last = years.at(-1);
    if (last?.title === title) last.data.push(date);
    else years.push({ title, data: [date] });
  }
  return years;
}

const keepNewest = newestAnswer<T.MepAccountState>((mep) => AppActions.setMep({ mep }));

/** The investment account and the dollars bought and sold through bonds. */
export const DollarMepService = {
  /** Loads the investment account that belongs to a savings account into the store, or why it failed. Never throws. */
  async getClientAccount(number: string): Promise<void> {
    const ask = () =>
      HttpClient.get(`${EXCHANGES_URL}/account`, { number })
        .done()
        .then((answer) => {
          const raw: T.MepAccountState['raw'] = isRecord(answer) ? answer : {}; // an empty answer means no account
          return { raw, hasMepAccount: Boolean(raw.accountNumber) };
        })
        .catch((error) => ({
          hasMepAccount: null,
          errorMessage: ServiceError.from(error).error.message || undefined,
        }));
    await keepNewest(async () => ({ ...(await ask()), currency: 'MEP', isInvestAccount: true }));
  },

  getMepHistory: ({ dateFrom, dateTo, page, pageSize }: T.MepHistoryFilter): Promise<T.MepHistoryPage> =>
    HttpClient.get(`${EXCHANGES_URL}/history`, { dateFrom, dateTo, page, pageSize }).record({
      results: [{ operation: {} }],
    }),

  getUserStatus: (): Promise<T.MepUserStatus> =>
    HttpClient.get(`${INVESTMENTS_URL}/user-status`).record({ enabledProducts: [] }),

  createClientAccount: (usdAccount: SavingAccount, arsAccount: SavingAccount): Promise<unknown> =>
    HttpClient.post(`${EXCHANGES_URL}/account`, {
      creditAccount: accountOf(usdAccount),
      debitAccount: accountOf(arsAccount),
    }).done(),

  getPurchasePrice: (): Promise<T.MepPrice> =>
    HttpClient.get(`${INVESTMENTS_URL}/purchase-price`).record({ price: 0 }),
  getPurchase48Price: (): Promise<T.MepPrice> =>
    HttpClient.get(`${INVESTMENTS_URL}/purchase24-price`).record({ price: 0 }),
  getSalePrice: (): Promise<T.MepPrice> =>
    HttpClient.get(`${INVESTMENTS_URL}/sale-price`).record({ price: 0 }),

  /** Writes a statement to a file and gives its path. `account` is the number of the account in pesos. */
  async getMepSummaries(date: string, account: string): Promise<string> {
    const { template } = await HttpClient.get(`${EXCHANGES_URL}/summary`, { account, date }).record<{
      template?: string;
    }>();
    return saveDocument(`resumenes_${Formatter.date(date, 'DD_MM_YYYY')}.pdf`, template);
  },

  async getStatementHistory(): Promise<T.MepStatementYear[]> {
    const { dates } = await HttpClient.get(`${EXCHANGES_URL}/statement-history`).record<{
      dates: string[];
    }>({ dates: [] });
    return groupByYear(dates);
  },

  /** Writes a movement's receipt to a file and gives its path. */
  async getTicket(account: string, id: number): Promise<string> {
    const { template } = await HttpClient.get(`${EXCHANGES_URL}/ticket`, { account, id }).record<{
      template?: string;
    }>();
    return saveDocument(`comprobante_${Formatter.dateNow('MM_DD_YYYY_HH:mm:ss')}.pdf`, template);
  },

  /** `account` is the number of the investment account. Fails if the bank sends nothing instead of a list. */
  getTenure: (account: string): Promise<T.MepTenure[]> => askTenure(account).list(),

  /** Like `getTenure`, for pages: an answer without a list means that the customer has no dollars on their way. */
  getTenureOrNone: (account: string): Promise<T.MepTenure[]> => askTenure(account).listOrNone(),

  // Sales, purchases and accreditations move money: never retry them without asking the customer.
  sellMep: (secondFactor: SecondFactorToken | null | undefined, amount: number, rate: number) =>
    operate(`${INVESTMENTS_URL}/sell-dollars`, { amount, rate }, secondFactor),

  buyMep: ({ tokenValidate, debitAmount, rate, term }: T.MepPurchase) =>
    operate(`${INVESTMENTS_URL}/buy-dollars`, { debitAmount, rate, termType: term }, tokenValidate),

  accreditMep: (
    secondFactor: SecondFactorToken | null | undefined,
    creditAmount: number,
    quantityTitle: number,
    termType: MepTermType,
  ) => operate(`${EXCHANGES_URL}/credit`, { creditAmount, quantityTitle, termType }, secondFactor),

  getBuyMinValue: (): Promise<T.MepSettings> => HttpClient.get(`${EXCHANGES_URL}/settings`).record(),

  /** Whether bought dollars are credited automatically. Fails with NO_AA_INFORMATION until the customer has chosen. */
  getAutomaticAccreditationStatus: async (): Promise<boolean> =>
    (await HttpClient.get(`${INVESTMENTS_URL}/automatic`).done()) === true,

  async setAutomaticAccreditationStatus(automatic: boolean): Promise<void> {
    await HttpClient.post(`${INVESTMENTS_URL}/automatic`, { automatic }).done();
  },

  getProfileTestQuestions: (): Promise<T.InvestorProfileQuestion> =>
    HttpClient.get(`${API_URL}/requisites-forms/InvestorTest`).record({
      questions: [{ details: { options: [] } }],
    }),

  getProfileStatus: (): Promise<T.InvestorProfileStatus> =>
    HttpClient.get(`${API_URL}/investor/test`).record(),

  saveProfileTestSelection: (
    accountNumber: string | undefined,
    formResponse: { questions: T.InvestorTestAnswer[] },
    tyc: string | undefined,
  ): Promise<T.InvestorProfileStatus> =>
    HttpClient.post(`${API_URL}/investor/test`, { formResponse, tyc }).withParams({ accountNumber }).record(),

  /** A week of prices, the latest first. */
  getHistoricalPrice: (): Promise<T.MepHistoricalPrice[]> =>
    HttpClient.get(`${EXCHANGES_URL}/historical-price`, { limit: 7, unitTime: 'DAY' }).list(),
};
