import type { PaymentStatusEnum } from '@/constants/Constants';
import type { EnumLoanStatus, EnumLoanType } from '@/constants/EnumLoans';

export type LoanDue = {
  /** Counted from 1. */
  dueNumber: number;
  dueDate: string;
  amount: number;
  /** Absent in simulations. "OVERDUE": there was no money to debit on the due date. */
  status?: keyof typeof PaymentStatusEnum | 'OVERDUE';
};

export type Loan = {
  loanId: number;
  module: EnumLoanType;
  totalAmount: number;
  payedAmount: number;
  tna: number;
  cft: number;
  /** What pays the whole loan off. */
  amountToCancel: number;
  duesNumber: number;
  dues: LoanDue[];
};

/** The loans that are being paid and the finished ones. The lists leave out the installments and the rates. */
export type LoanList = Record<
  'activeLoans' | 'canceledLoans',
  Pick<Loan, 'loanId' | 'module' | 'payedAmount' | 'totalAmount'>[]
>;

export type LoanStatus = {
  loanDataType: EnumLoanStatus;
  /** 0 when there is none. */
  loanId: number;
  /** 0 hides the loans from whoever can't borrow. `undefined` if the bank doesn't tell what a debtor owes next. */
  nextDueAmount?: number;
  nextDueDate: string;
  /** The largest loan that the customer may request. */
  maxLimitLoan: number;
};

export type LoanBound = {
  allowDues: number;
  minAmount: number;
  maxAmount: number;
  /** Goes back to the bank unchanged with a simulation or a request. */
  operationType: number;
};

export type LoanSimulation = {
  amount: number;
  dues: LoanDue[];
  totalAmountToPay: number;
  tna: number;
  cft: number;
  stampTaxAmount: number;
  firstPaymentDate: string;
};

export type LoanDestination = { code: number; description: string; imageLink: string };

export type RefinancingOffer = LoanSimulation & {
  status: string;
  tea: number;
  amountToCancel: number;
  term: number;
  creationDate: string;
  operationNumber: number;
  duesNumber: number;
};

/** The header that proves that the customer has typed the codes from e-mail and SMS, which a loan requires. */
export type TwoValidations = { 'X-2FA': string };
