import { StyleSheet, View } from 'react-native';

import { ButtonGroup, MyButton } from '@/components';
import { EnumLoanStatus } from '@/constants/EnumLoans';
import { getText } from '@/i18n/getText';
import type { LoanList, LoanStatus } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';

import { LoanProgressCard } from './LoanProgressCard';

type Props = {
  status: LoanStatus;
  /** The loan that is being paid. */
  loan: LoanList['activeLoans'][number] | undefined;
  canPay: boolean;
  onApply: () => void;
  onShow: () => void;
};

/** The top of the loans' home: the progress of the current loan, or a button to apply for one. */
export function LoansHead({ status, loan, canPay, onApply, onShow }: Props) {
  const button = { title: getText('loans.applyLoan'), didi: 'plus', onPress: onApply } as const;
  return (
    <View style={styles.head}>
      {status.loanDataType !== EnumLoanStatus.ASSIGNED ? (
        <ButtonGroup buttons={[{ ...button, testID: 'LoanMainScreen.buttonApply' }]} />
      ) : loan ? (
        <>
          <LoanProgressCard loan={loan} onPress={onShow} />
          <MyButton
            label={getText('loans.advancePayment')}
            disabled={!canPay}
            onPressButton={onShow}
            testID="LoanMainScreen.buttonAdvancePayment"
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 6, padding: 16, paddingTop: 8, backgroundColor: Colors.dodgerBlue },
});
