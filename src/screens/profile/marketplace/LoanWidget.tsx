import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { useGetLoanStatus } from '@/navigation/loans/useGetLoanStatus';
import { useGetLoans } from '@/navigation/loans/useGetLoans';
import { useOpenLoans } from '@/navigation/loans/useOpenLoans';
import { Analytics } from '@/services/Analytics';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { useAccountIn } from '@/store/useAccountIn';
import { useAnswer } from '@/utils/useAnswer';
import { useUnlessLate } from '@/utils/useUnlessLate';

import { loanOffer } from './loanOffer';
import { MarketplaceSquareCard } from './MarketplaceSquareCard';

/** The card that opens the loans. Hidden from customers who neither have one nor can get one. */
export function LoanWidget() {
  const account = useAccountIn('ARS');
  const { getLoans } = useGetLoans(account);
  const { getLoanStatus } = useGetLoanStatus(account);
  const { openLoans } = useOpenLoans(account);
  const askOffer = () => unlessClosed(FlowTypes.LOANS, () => Promise.all([getLoanStatus(), getLoans()]));
  const { answer, hasFailed } = useUnlessLate(
    useAnswer({
      about: account?.cbu,
      isOptional: true,
      everyVisit: true, // the bank may offer a loan, or close the loans, between two visits
      ask: askOffer,
    }),
  );
  const known = answer && (answer.notice ? 'none' : loanOffer(...answer.answer));
  const offer = known ?? (hasFailed ? 'personal' : 'none'); // after a failure, a press on the card explains it
  if (offer === 'none') return null;

  function open() {
    Analytics.track(Events.CREDITOS_PERSONALES);
    void openLoans();
  }
  return (
    <MarketplaceSquareCard
      didi="creditos_v_2"
      title={getText(offer === 'refinancing' ? 'refinancing.title' : 'loans.personalLoansTitle')}
      onPress={open}
      testID="LoanWidget"
    />
  );
}
