import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SecondLine, TextView, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  title: string;
  lines: readonly string[];
  /** Shown before the text: a tick box, for instance. */
  mark?: ReactNode;
  isNew?: boolean;
  /** Shown on the right, below `amountTitle` if there is one. */
  amount: string;
  amountTitle?: string;
  greyed?: boolean;
  /** Without it the card can't be pressed. */
  onPress?: () => void;
  /** Makes the card one of several to choose from, and says whether it is the chosen one. */
  checked?: boolean;
  testID?: string;
};

/** A settlement term with the amount that it would bring. */
export function TermCard({
  title,
  lines,
  mark,
  isNew = false,
  amount,
  amountTitle,
  greyed = false,
  onPress,
  checked,
  testID,
}: Props) {
  const color = greyed ? Colors.gray4 : undefined;
  const content = (
    <>
      {mark}
      <View style={styles.words}>
        <View style={styles.title}>
          <Title {...(color && { color })} text={title} />
          {isNew ? (
            <View style={[styles.tag, greyed && { backgroundColor: Colors.borderGrey }]}>
              <TextView
                medium
                size={FontSizes.ten}
                color={color ?? Colors.mineShaft}
                maxFontSizeMultiplier={1.3}
                text={getText('dolarMep.new')}
              />
            </View>
          ) : null}
        </View>
        {lines.map((line) => (
          <SecondLine key={line} {...(color && { color })} text={line} />
        ))}
      </View>
      <View style={styles.amount}>
        {amountTitle ? <SecondLine align="right" {...(color && { color })} text={amountTitle} /> : null}
        <Title align="right" {...(color && { color })} text={amount} />
      </View>
    </>
  );
  return onPress ? (
    <Touchable
      {...(checked !== undefined && { role: 'radio', 'aria-checked': checked })}
      onPress={onPress}
      style={styles.card}
      testID={testID}
    >
      {content}
    </Touchable>
  ) : (
    <View accessible style={styles.card} testID={testID}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  /** With large letters on a narrow phone the amount goes below the words. */
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  words: { flexGrow: 1, flexBasis: 100 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  tag: { marginVertical: 4, paddingHorizontal: 8, borderRadius: 16, backgroundColor: Colors.greenBackground },
  amount: { flexShrink: 0, marginLeft: 'auto' },
});
