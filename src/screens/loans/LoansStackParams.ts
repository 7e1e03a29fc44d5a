import type { EnumLoanStatus } from '@/constants/EnumLoans';
import type { ConfirmDetail, ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { OrderOnce } from '@/navigation/confirm/orderOnce';
import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type {
  Loan,
  LoanDestination,
  LoanDue,
  LoanList,
  LoanSimulation,
  LoanStatus,
} from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { UserPhone } from '@/store/appSlice';

/** `account` is the one in pesos: loans come there and are paid from there. */
type Customer = { account: SavingAccount; userPhone: UserPhone };

/** What begins once both codes were right. */
type Decision = {
  userPhone: UserPhone;
  /** Takes the loan, once, and tells what came of it. The callback is for when the bank refuses the proofs. */
  constitute: OrderOnce<() => void>;
  /** Reports that the customer has decided. */
  track: () => void;
};

export type LoanPayment = {
  account: SavingAccount;
  /** With its dues and rates. */
  loan: Loan;
  /** The next one to pay. */
  due: LoanDue;
};

export type LoansStackParams = {
  /** A link brings nothing along: the screen then finds out where the customer's loans begin. */
  LoanMainScreen: (Titled & Customer & { loanStatus: LoanStatus; loans: LoanList }) | undefined;
  RefinancingOfferScreen: Titled & Customer & { loanType: EnumLoanStatus };
  LoanCreateScreen: Titled & Customer;
  LoansInfoScreen: Titled & Customer & { loanStatus: LoanStatus };
  OtherAmountScreen: LoanPayment;
  LoanPaymentScreen: LoanPayment;
  LoanConfirmScreen: Decision & {
    /** A refinancing has no purpose. */
    loanType?: EnumLoanStatus | undefined;
    data: {
      simulation: LoanSimulation;
      details: readonly ConfirmDetail[];
      destination?: LoanDestination;
    };
  };
  LoanEmailValidationScreen: Titled & Decision;
  LoanSmsValidationScreen: Titled & Decision;
  ConfirmScreen: ConfirmScreenParams | undefined;
  CustomDoneScreen: CustomDoneScreenParams | undefined;
};

type Route = keyof LoansStackParams;

export type LoansScreenProps<Name extends Route> = StackScreenProps<LoansStackParams, Name>;
