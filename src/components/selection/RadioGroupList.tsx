import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { noop } from '@/utils/noop';

import { RadioRing } from './RadioRing';

export type RadioGroupItem<Value> = {
  title: string;
  subtitle?: string;
  selected: boolean;
  value: Value;
  onPress: (value: Value) => void;
};

type Props<Value> = { data?: readonly RadioGroupItem<Value>[] };

const wholeDebit = (): RadioGroupItem<string> => ({
  title: getText('creditCardRequest.payTotal'),
  subtitle: getText('creditCardRequest.debitLabel'),
  selected: true,
  value: '0',
  onPress: noop,
});

const Option = <Value,>({ title, subtitle, selected, value, onPress }: RadioGroupItem<Value>) => (
  <Touchable
    accessibilityRole="radio"
    aria-checked={selected}
    onPress={() => onPress(value)}
    style={styles.option}
  >
    <View style={styles.words}>
      <Title color={Colors.dodgerBlue} text={title} />
      {subtitle ? <SecondLine text={subtitle} /> : null}
    </View>
    <RadioRing selected={selected} />
  </Touchable>
);

/** Radio buttons with a line of explanation each. Their parent marks the chosen one. */
export function RadioGroupList<Value>({ data }: Props<Value>) {
  return (
    <View accessibilityRole="radiogroup" style={styles.list}>
      {data ? (
        data.map((item) => <Option key={`${item.title} ${item.subtitle}`} {...item} />)
      ) : (
        <Option {...wholeDebit()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', gap: 12 },
  option: {
    ...frame,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white,
  },
  words: { flex: 1 },
});
