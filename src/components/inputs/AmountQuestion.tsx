import { StyleSheet, View } from 'react-native';

import { Chip } from '@/components/texts/Chip';
import { Heading } from '@/components/texts/Heading';

import { MoneyInput, type MoneyInputProps } from './MoneyInput';

export type AmountQuestionProps = Omit<MoneyInputProps, 'onChange' | 'isValid' | 'focus'> & {
  question: string;
  /** Worth knowing for the answer: the balance, as a rule. */
  note?: string | undefined;
  /** Why this amount can't be taken. Its line is always kept free, so that nothing jumps. */
  problem?: string | undefined;
  onChange: (amount: number) => void;
};

/** What a page asks whose matter is an amount of money. */
export const AmountQuestion = ({ question, note, problem, onChange, ...field }: AmountQuestionProps) => (
  <>
    <View style={styles.question}>
      <Heading align="center" text={question} />
      {note ? <Chip text={note} /> : null}
    </View>
    <MoneyInput focus isValid={problem !== undefined} onChange={({ value }) => onChange(value)} {...field} />
    <View style={styles.problem}>{problem ? <Chip error text={problem} /> : null}</View>
  </>
);

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: 16, marginBottom: 40 },
  problem: { alignItems: 'center', minHeight: 44, paddingTop: 12 },
});
