import type { ReactNode } from 'react';

import { AmountQuestion, FieldPage, MyButton, TextView } from '@/components';
import type { AmountQuestionProps } from '@/components/inputs/AmountQuestion';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = AmountQuestionProps & {
  /** The most that can be chosen, at a touch. */
  all: { label: string; amount: number };
  onContinue: (amount: number) => void;
  /** Another way to choose. */
  children?: ReactNode;
  testID: string;
};

/** How much goes into a fund, or comes out of it. */
export function FundAmountPage({ all, onContinue, children, testID, ...question }: Props) {
  const { value: amount, onChange: setAmount, problem } = question;
  return (
    <FieldPage
      loading={false}
      foot={
        <>
          <TextView
            medium
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.brandBlue}
            text={all.label}
            onPress={() => setAmount(all.amount)}
          />
          <MyButton
            label={getText('continue')}
            disabled={amount === 0 || problem !== undefined}
            onPressButton={() => onContinue(amount)}
            testID={`${testID}.continue`}
          />
        </>
      }
      testID={testID}
    >
      <AmountQuestion roundNumber={false} initialValue={amount} {...question} testID={`${testID}.amount`} />
      {children}
    </FieldPage>
  );
}
