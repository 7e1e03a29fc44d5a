import { EnumLoanType } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { LoanService } from '@/services/LoanService';
import type { LoanDestination } from '@/services/LoanService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import Formatter from '@/utils/Formatter';

import type { SimulatedLoan } from '../simulation/LoanTerms';
import { takeOnce } from './takeOnce';

type Order = SimulatedLoan & { account: SavingAccount; destination: LoanDestination };

/** Returns the handler that takes a loan, on exactly the terms that the confirmation shows. */
export const loanConstitution = (navigation: AnyNavigation, { account, destination, amount, bound }: Order) =>
  takeOnce({
    account,
    module: EnumLoanType.PERSONAL_LOAN,
    send: (proofs) =>
      LoanService.constitute(account, bound.allowDues, amount, destination, bound.operationType, proofs),
    onTaken: () =>
      showCustomDoneScreen(navigation, {
        title: getText('loans.personalLoans'),
        subtitle: getText('loans.loanDoneSubtitle', {
          amount: Formatter.currency(amount),
          dues: bound.allowDues,
        }),
        buttonText: getText('continue'),
      }),
  });
