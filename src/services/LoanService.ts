import { LUMONET_URL } from '@/constants/config';
import { EnumLoanStatus } from '@/constants/EnumLoans';

import { HttpClient } from './http/HttpClient';
import type * as T from './LoanService.types';
import type { SavingAccount } from './SavingAccountService.types';
import type { SecondFactorToken } from './SecondFactorToken';
import { saveDocument } from './saveDocument';
import { subAccountOf } from './subAccountOf';

const API_URL = `${LUMONET_URL}api/v1`;
const LOAN_URL = `${API_URL}/loan`;

type Account = Pick<SavingAccount, 'account'>;

const accountOf = (account: SavingAccount) => ({ ...subAccountOf(account), company: 1 });

/** Personal loans: what the customer owes, may ask for, takes and pays. */
export const LoanService = {
  getLoans: ({ account }: Account): Promise<T.LoanList> =>
    HttpClient.get(LOAN_URL, { accountNumber: account }).record({ activeLoans: [], canceledLoans: [] }),

  /** The numbers of installments on offer, each with its range of amounts. The screen starts with the last one. */
  getLoansBounds: ({ account }: Account): Promise<T.LoanBound[]> =>
    HttpClient.get(`${LOAN_URL}/bounds`, { accountNumber: account }).list(),

  getLoansDetail: ({ loanId }: Pick<T.Loan, 'loanId'>): Promise<T.Loan> =>
    HttpClient.get(`${LOAN_URL}/${loanId}`).record({ dues: [] }),

  getAvailableDestinations: (): Promise<T.LoanDestination[]> =>
    HttpClient.get(`${LOAN_URL}/destinations`).list(),

  simulate: (
    { account }: Account,
    dueCount: number,
    amount: number,
    operationType: number,
  ): Promise<T.LoanSimulation> =>
    HttpClient.get(`${LOAN_URL}/simulate`, {
      accountNumber: account,
      amount,
      dueCount,
      operationType,
    }).record({ amount, dues: [] }),

  async getLoanData({ account }: Account): Promise<T.LoanStatus> {
    const request = HttpClient.get(`${LOAN_URL}/user-metadata`, { accountNumber: account });
    const status = await request.record<T.LoanStatus>({ maxLimitLoan: 0 });
    return status.loanDataType === EnumLoanStatus.UNASSIGNED ? { nextDueAmount: 0, ...status } : status;
  },

  /** Writes the terms to a file and gives its path. */
  async tycConstitute(): Promise<string> {
    const { template } = await HttpClient.get(`${API_URL}/template/loan/tyc/TYC_TERMS`).record<{
      template?: string;
    }>();
    return saveDocument('prestamos_terminos_condiciones.pdf', template);
  },

  /** Takes the loan: never retry it without asking the customer. */
  async constitute(
    account: SavingAccount,
    dueCount: number,
    amount: number,
    destination: T.LoanDestination,
    operationType: number,
    headers: T.TwoValidations,
  ): Promise<void> {
    const loanData = { amount, destinationCode: destination.code, dueCount, operationType };
    await HttpClient.post(LOAN_URL, { account: accountOf(account), loanData }, headers).done();
  },

  /** Moves money: never retry it without asking the customer. */
  async pay(
    account: SavingAccount,
    amount: number,
    loan: Pick<T.Loan, 'loanId' | 'module'>,
    secondFactor: SecondFactorToken | null | undefined,
  ): Promise<void> {
    const body = {
      account: accountOf(account),
      amount,
      module: loan.module,
      operationNumber: loan.loanId,
    };
    const request = await HttpClient.securePost(`${LOAN_URL}/pay`, body, secondFactor);
    await request.done();
  },
};
