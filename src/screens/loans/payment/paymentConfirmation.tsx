import { View } from 'react-native';

import { BodyText, Figures } from '@/components';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmDetail, ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { alertWrongCode } from '@/store/alertWrongCode';
import { showGenericError } from '@/store/showGenericError';
import { bankToday } from '@/utils/bankToday';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import type { LoanPayment } from '../LoansStackParams';
import { titleOf } from '../titleOf';
import { paymentSender } from './paymentSender';

type Payment = Pick<LoanPayment, 'account' | 'loan'> & {
  amount: number;
  /** The row with the installment's number, if the customer pays exactly one installment. */
  due?: ConfirmDetail;
};

/** Returns the content of the confirmation for a payment in advance. */
export function paymentConfirmation(navigation: AnyNavigation, payment: Payment): ConfirmScreenParams {
  const { loan, amount, due } = payment;
  const written = Formatter.currency(amount);
  const send = paymentSender(payment);
  return {
    title: titleOf(loan.module),
    dataScreen: {
      header: (
        <View accessible style={{ marginBottom: 16 }}>
          <BodyText align="center" text={getText('loans.yourArePaying')} />
          <Figures bold align="center" text={written} />
        </View>
      ),
      details: [
        due,
        { title: getText('tna'), value: `${writeKnown(loan.tna, '')} %` },
        { title: getText('cft'), value: `${writeKnown(loan.cft, '')} %` },
        { title: getText('loans.date'), value: Formatter.date(bankToday()) },
        { title: getText('loans.entity'), value: getText('loans.companyName') },
      ],
      ...bankOperation({
        send,
        isWanted: send.isWanted,
        onRefused: showGenericError,
        onWrongCode: alertWrongCode,
        onAccepted: () =>
          showCustomDoneScreen(navigation, {
            title: getText('loans.advanceDueDoneTitle'),
            subtitle: getText('loans.advanceLoanDonesubtitle', { amount: written }),
            buttonText: getText('continue'),
          }),
      }),
    },
  };
}
