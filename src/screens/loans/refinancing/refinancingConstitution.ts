import { StackActions } from '@react-navigation/native';

import { EnumLoanType } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import type { RefinancingOffer } from '@/services/LoanService.types';
import { RefinancingService } from '@/services/RefinancingService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import Formatter from '@/utils/Formatter';
import { navigationRef } from '@/utils/navigationRef';

import { takeOnce } from '../confirm/takeOnce';
import { firstPaymentOf } from '../firstPaymentOf';

/** Returns the handler that accepts the bank's offer to refinance a debt. */
export const refinancingConstitution = (
  navigation: AnyNavigation,
  account: SavingAccount,
  offer: RefinancingOffer,
) =>
  takeOnce({
    account,
    module: EnumLoanType.REFINANCING,
    send: RefinancingService.constitute,
    onFailure() {
      const title = getText('refinancing.error.title');
      const subtitle = getText('refinancing.error.subtitle');
      showErrorSheet({ title, subtitle });
    },
    onTaken: () =>
      showCustomDoneScreen(navigation, {
        title: getText('refinancing.done.title'),
        subtitle: getText('refinancing.done.subtitle', {
          dues: offer.duesNumber,
          amount: Formatter.currency(offer.amount),
          firstDueDate: firstPaymentOf(offer),
        }),
        preventNavigateAndExecute: () => navigationRef.dispatch(StackActions.popToTop()),
      }),
  });
