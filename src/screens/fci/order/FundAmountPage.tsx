import type { ReactNode } from 'react';

import { AmountQuestion, FieldPage, LinkText, MyButton } from '@/components';
import type { AmountQuestionProps } from '@/components/inputs/AmountQuestion';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import { useTenure } from '../useTenure';

type Props = AmountQuestionProps & {
  /** The largest possible amount, and the text of the link that fills it in. */
  all: { label: string; amount: number };
  onContinue: (amount: number) => void;
  /** Shown below the amount: another way to choose it. */
  children?: ReactNode;
  testID: string;
};

/** The page that asks for the amount of an order. */
export function FundAmountPage({ all, onContinue, children, testID, ...question }: Props) {
  const { value: amount, onChange: setAmount, problem } = question;
  useTenure(); // updates the holdings, which limit the amount
  return (
    <FieldPage
      foot={
        <>
          <LinkText
            align="center"
            color={Colors.brandBlue}
            text={all.label}
            onPress={() => setAmount(Math.max(0, all.amount))}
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
      <AmountQuestion roundNumber={false} {...question} testID={`${testID}.amount`} />
      {children}
    </FieldPage>
  );
}
