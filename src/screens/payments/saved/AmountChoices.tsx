import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, Loader, RetryLink, Touchable, useLargeLetters } from '@/components';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

type Props = {
  title: string;
  /** The amounts on offer, as `useAnswer` returns them. */
  amounts: { answer: readonly { value: number }[] | undefined; loading: boolean; askAgain: () => void };
  onSelect: (value: number) => void;
};

/** Buttons for the amounts that the bank offers for a top-up. */
export function AmountChoices({ title, amounts: { answer, loading, askAgain }, onSelect }: Props) {
  const flexBasis = useLargeLetters() ? '40%' : '27%'; // keeps each amount on one line
  const offered = answer?.filter(({ value }) => value > 0); // the bank may have left a value out
  return (
    <View style={styles.choices}>
      <Heading align="center" accessibilityRole="header" text={title} />
      <View style={styles.grid}>
        {offered?.map(({ value }) => (
          <Touchable
            key={value}
            onPress={() => onSelect(value)}
            hitSlop={6}
            style={[styles.pill, { flexBasis }]}
          >
            <BodyText medium align="center" text={Formatter.currency(value, '$', 0)} />
          </Touchable>
        ))}
        {loading ? <Loader visible /> : null}
      </View>
      {answer || loading ? null : <RetryLink onPress={askAgain} />}
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { gap: 24, padding: 16, paddingBottom: 32 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, minHeight: 80 },
  pill: {
    flexGrow: 1,
    minHeight: 32,
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
