import { StyleSheet, View } from 'react-native';

import { Chip } from '@/components/texts/Chip';
import { Heading } from '@/components/texts/Heading';

import { AmountProblem } from './AmountProblem';
import { MoneyInput, type MoneyInputProps } from './MoneyInput';

export type AmountQuestionProps = Omit<MoneyInputProps, 'onChange' | 'isValid' | 'focus'> & {
  question: string;
  /** A hint for the answer, usually the account's balance. */
  note?: string | undefined;
  /** Why the amount isn't accepted. Its line is always reserved, to avoid a layout shift. */
  problem?: string | undefined;
  onChange: (amount: number) => void;
};

/** The question for an amount of money, as the main content of a page. */
export const AmountQuestion = ({ question, note, problem, onChange, ...field }: AmountQuestionProps) => (
  <>
    <View style={styles.question}>
      <Heading align="center" text={question} />
      {note ? <Chip text={note} /> : null}
    </View>
    <MoneyInput
      focus
      initialValue={field.value}
      isValid={problem !== undefined}
      onChange={({ value }) => onChange(value)}
      {...field}
    />
    <AmountProblem text={problem} style={styles.problem} />
  </>
);

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: 16, marginBottom: 40 },
  problem: { minHeight: 44 },
});
