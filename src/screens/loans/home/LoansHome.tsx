import { useState } from 'react';

import { CollapsibleTabs, ContainerParent, MyButton, RetryLink } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { EnumLoanStatus } from '@/constants/EnumLoans';
import { type AnalyticsEvent, Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { useGetPhoneDetails } from '@/navigation/loans/useGetPhoneDetails';
import { Analytics } from '@/services/Analytics';
import type { LoanDue, LoanList } from '@/services/LoanService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { Colors } from '@/theme/Colors';
import { useHasLostOrder } from '@/utils/useHasLostOrder';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { LoansScreenProps, LoansStackParams } from '../LoansStackParams';
import { AdvancePaymentModal } from './AdvancePaymentModal';
import { DueSheet } from './DueSheet';
import { isPaidOff } from './isPaidOff';
import { LoanDueItem } from './LoanDueItem';
import { LoanProgressCard } from './LoanProgressCard';
import { LoansHead } from './LoansHead';
import { LoansTab } from './LoansTab';
import { newestLoan } from './newestLoan';
import { useLoan } from './useLoan';

type Props = Pick<LoansScreenProps<'LoanMainScreen'>, 'navigation'> & {
  customer: NonNullable<LoansStackParams['LoanMainScreen']>;
};

/** The loans' home: the current loan with its installments, and the loans that are paid off. */
export function LoansHome({ navigation, customer }: Props) {
  const { account } = customer;
  const { getPhoneDetails } = useGetPhoneDetails();
  const { loading: isFindingPhone, waitFor } = useLoading();
  const { answer, dues, open, paid, loading, askAgain } = useLoan(customer);
  const {
    status = customer.loanStatus,
    loans,
    newest,
    loan,
  } = answer ?? {
    loans: customer.loans,
    newest: newestLoan(customer.loans),
  };
  /** Whether the loans are still those in `customer`, from before an order whose answer got lost. */
  const isOutdated = useHasLostOrder() && !answer;
  const [next] = open;
  const mayApply =
    !isOutdated &&
    status.loanDataType === EnumLoanStatus.UNASSIGNED &&
    loans.activeLoans.every((each) => isPaidOff(each));
  const sheets = useSheets<'loan' | 'due'>();
  const [shownLoan, setShownLoan] = useState<LoanList['activeLoans'][number]>();
  const [shownDue, setShownDue] = useState<LoanDue>();

  async function apply() {
    Analytics.track(Events.INTENCION_CREDITO_PERSONAL);
    const userPhone = customer.userPhone ?? (await whileHere(waitFor(getPhoneDetails())));
    if (!userPhone) return showErrorSheet({ title: getText('loans.phoneError') });
    navigation.navigate('LoanCreateScreen', { account, userPhone });
  }

  function showLoan(shown: typeof shownLoan) {
    setShownLoan(shown);
    sheets.show('loan');
  }

  function showDue(due: LoanDue) {
    setShownDue(due);
    sheets.show('due');
  }

  /** Returns the handler that opens the payment, or `undefined` if no installment is known that could be paid. */
  const payer = (event: AnalyticsEvent, isPayable: boolean) =>
    loan && next && isPayable
      ? () =>
          sheets.closeThen(() => {
            Analytics.track(event);
            navigation.navigate('LoanPaymentScreen', { account, loan, due: next });
          })
      : undefined;

  const dueItem = (due: LoanDue) => (
    <LoanDueItem key={due.dueNumber} due={due} onPress={() => showDue(due)} />
  );
  // By their numbers: each refresh loads new objects.
  const isNewest = shownLoan?.loanId === newest?.loanId;
  const isNext = shownDue?.dueNumber === next?.dueNumber;
  const retry = loading ? null : <RetryLink onPress={askAgain} />;
  return (
    <ContainerParent
      loading={loading || isFindingPhone}
      backgroundColor={Colors.newBackgroundGrey}
      withPaddingBottom={false}
      testID="LoanMainScreen"
    >
      <CollapsibleTabs
        collapsibleContent={
          <LoansHead
            loan={isOutdated ? undefined : newest}
            canPay={next !== undefined}
            onApply={mayApply ? () => void apply() : undefined}
            onShow={() => showLoan(newest)}
          />
        }
        tabs={[
          {
            label: getText('loans.nextDues'),
            component: answer ? (
              <LoansTab
                empty={dues.length > 0 ? undefined : getText('loans.noDues')}
                action={
                  mayApply && (
                    <MyButton label={getText('loans.simulate')} onPressButton={() => void apply()} />
                  )
                }
              >
                {open.map(dueItem)}
              </LoansTab>
            ) : (
              retry
            ),
          },
          {
            label: getText('loans.paidDues'),
            component: answer ? (
              <LoansTab empty={getText('loans.noPaidDues')}>{paid.map(dueItem)}</LoansTab>
            ) : (
              retry
            ),
          },
          {
            label: getText('loans.paidLoans'),
            component: isOutdated ? (
              retry
            ) : (
              <LoansTab empty={getText('loans.noPaidLoansYet')}>
                {loans.canceledLoans.map((finished) => (
                  <LoanProgressCard
                    key={finished.loanId}
                    loan={finished}
                    onPress={() => showLoan(finished)}
                  />
                ))}
              </LoansTab>
            ),
          },
        ]}
      />
      {shownLoan ? (
        <AdvancePaymentModal
          {...sheets.of('loan')}
          loan={shownLoan}
          detail={isNewest ? loan : undefined}
          onPay={payer(Events.INTENCION_PAGARTODO_CREDITO_PERSONAL, isNewest)}
        />
      ) : null}
      {shownDue ? (
        <DueSheet
          {...sheets.of('due')}
          due={shownDue}
          onPay={payer(Events.INTENCION_CUOTA_CREDITO_PERSONAL, isNext)}
        />
      ) : null}
    </ContainerParent>
  );
}
