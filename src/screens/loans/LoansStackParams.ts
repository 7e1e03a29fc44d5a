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

/** `account` is the peso account, which receives loans and pays them back. */
type Customer = { account: SavingAccount; userPhone: UserPhone };

/** Passed on by the confirmation to the screens for the e-mail and the SMS code. The last one takes the loan. */
type Decision = {
  userPhone: UserPhone;
  /** Takes the loan only once, and shows the result. Calls its argument if the bank rejects the two codes. */
  constitute: OrderOnce<() => void>;
  /** Reports the customer's decision to analytics. */
  track: () => void;
};

export type LoanPayment = {
  account: SavingAccount;
  /** Includes installments and rates. */
  loan: Loan;
  /** The next installment to pay. */
  due: LoanDue;
};

export type LoansStackParams = {
  /** `undefined` when a link opened the screen: it then finds out which screen the customer needs. */
  LoanMainScreen:
    | (Titled & {
        account: SavingAccount;
        /** `undefined` unless it is known already: only a new loan needs it. */
        userPhone: UserPhone | undefined;
        loanStatus: LoanStatus;
        loans: LoanList;
      })
    | undefined;
  RefinancingOfferScreen: Titled &
    Customer & {
      loanType: EnumLoanStatus;
      loanStatus: LoanStatus;
      /** Includes the loan that would be refinanced. */
      loans: LoanList;
    };
  LoanCreateScreen: Titled & Customer;
  LoansInfoScreen: Titled & Customer & { loanStatus: LoanStatus };
  OtherAmountScreen: LoanPayment;
  LoanPaymentScreen: LoanPayment;
  LoanConfirmScreen: Decision & {
    /** Only set for a refinancing, which has no `destination`. */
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
