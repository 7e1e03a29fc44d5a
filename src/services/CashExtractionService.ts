import { LUMONET_URL } from '@/constants/config';
import { latestDay } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';

import type * as T from './CashExtractionService.types';
import { HttpClient } from './http/HttpClient';
import { SavingAccountService } from './SavingAccountService';
import { LimitType, type SavingAccount } from './SavingAccountService.types';
import type { SecondFactorToken } from './SecondFactorToken';
import { subAccountOf } from './subAccountOf';

const API_URL = `${LUMONET_URL}api/v1`;
const CONTACTS_URL = `${API_URL}/extraction/contacts`;
const ORDERS_URL = `${API_URL}/extractions`;

/** For people whose first or last name the bank doesn't send. */
const NAMELESS = { name: '', lastName: '' };

const orderOf = (
  account: SavingAccount,
  extractionContact: T.ExtractionContact,
  amount: number,
): T.ExtractionOrderBody => ({
  amount,
  currency: account.currency,
  debitAccount: {
    ...subAccountOf(account),
    alias: account.alias,
    cbu: account.cbu,
    company: 1,
  },
  extractionContact,
});

/** Cash without a card: whoever gets the PIN takes it out of a machine. */
export const CashExtractionService = {
  /** Loads the people who may take out cash, besides the customer. */
  getBeneficiaries: (): Promise<T.ExtractionContact[]> => HttpClient.get(CONTACTS_URL).list(NAMELESS),

  getLimit: (account: Pick<SavingAccount, 'token'>) =>
    SavingAccountService.getLimits(account, LimitType.EXTRACTION),

  createBeneficiary: (contact: T.NewExtractionContactBody): Promise<unknown> =>
    HttpClient.post(CONTACTS_URL, contact).done(),

  /** Loads the cash orders of the last twelve months. */
  async getExtractions({ dateTo = latestDay(), page, pageSize }: T.ExtractionsPage) {
    const results = await HttpClient.get(`${ORDERS_URL}/history`, {
      dateFrom: Formatter.substractDate(1, 'year'),
      dateTo,
      page,
      pageSize,
    }).listIn<T.Extraction>('results', { operation: { subAccount: {} }, extractionContact: NAMELESS });
    return { results };
  },

  /** Debits the account at once: never retry it without asking the customer. */
  async create(
    account: SavingAccount,
    contact: T.ExtractionContact,
    amount: number,
    secondFactor: SecondFactorToken | null,
  ): Promise<unknown> {
    const request = await HttpClient.securePost(ORDERS_URL, orderOf(account, contact, amount), secondFactor);
    return request.done();
  },
};
