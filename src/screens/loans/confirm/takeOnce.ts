import type { EnumLoanType } from '@/constants/EnumLoans';
import { WRONG_CODE } from '@/constants/serverCodes';
import { type OrderOnce, orderOnce } from '@/navigation/confirm/orderOnce';
import { carefulSender } from '@/services/carefulSender';
import { noneAt404 } from '@/services/http/noneAt404';
import { ServiceError } from '@/services/http/ServiceError';
import { LoanService } from '@/services/LoanService';
import type { TwoValidations } from '@/services/LoanService.types';
import { loanProofs } from '@/services/loanProofs';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { alertWrongCode } from '@/store/alertWrongCode';
import { showGenericError } from '@/store/showGenericError';

type Debt = {
  account: SavingAccount;
  module: EnumLoanType;
  send: (proofs: TwoValidations) => Promise<void>;
  /** Shows that the bank refused the debt. Not called for a wrong code. Default: `showGenericError`. */
  onFailure?: () => void;
  onTaken: () => void;
};

/**
 * Returns a handler that takes out a loan or a refinancing only once: after a lost answer, it looks for it among the
 * customer's loans. The handler's argument is called when the bank rejects the codes from e-mail and SMS.
 */
export const takeOnce = ({
  account,
  module,
  send,
  onFailure = showGenericError,
  onTaken,
}: Debt): OrderOnce<() => void> =>
  orderOnce({
    send: carefulSender({
      kind: module,
      async send(onProofsRefused: () => void) {
        try {
          await send(await loanProofs.read());
        } catch (error) {
          if (ServiceError.from(error).code === WRONG_CODE) onProofsRefused();
          throw error;
        }
      },
      async list() {
        const loans = await LoanService.getLoans(account).catch(noneAt404(undefined));
        return loans ? [...loans.activeLoans, ...loans.canceledLoans] : []; // a refinancing ends the earlier loan
      },
      idOf: ({ loanId }) => String(loanId),
      isSame: (loan) => loan.module === module,
    }),
    onRefused: onFailure,
    onWrongCode: alertWrongCode,
    onAccepted: onTaken,
  });
