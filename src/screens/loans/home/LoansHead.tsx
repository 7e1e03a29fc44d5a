import { StyleSheet, View } from 'react-native';

import { ButtonGroup, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { LoanList } from '@/services/LoanService.types';
import { Colors } from '@/theme/Colors';

import { LoanProgressCard } from './LoanProgressCard';

type Props = {
  /** The loan that is being paid. */
  loan: LoanList['activeLoans'][number] | undefined;
  canPay: boolean;
  /** `undefined` for customers who can't take a new loan. */
  onApply: (() => void) | undefined;
  onShow: () => void;
};

/** The top of the loans' home: the progress of the current loan, or a button to apply for one. */
export function LoansHead({ loan, canPay, onApply, onShow }: Props) {
  const button = { title: getText('loans.applyLoan'), didi: 'plus' } as const;
  return (
    <View style={styles.head}>
      {onApply ? (
        <ButtonGroup buttons={[{ ...button, onPress: onApply, testID: 'LoanMainScreen.buttonApply' }]} />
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
