import { StyleSheet } from 'react-native';

import { BodyText, SecondLine, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import Formatter from '@/utils/Formatter';

type Props = {
  title: string;
  price: number;
  width: number;
  minHeight: number;
  /** Whether to reduce the padding at the sides, because the text needs the room. */
  narrow: boolean;
  onPress: () => void;
};

export function QuotationCard({ title, price, width, minHeight, narrow, onPress }: Props) {
  return (
    <Touchable onPress={onPress} style={[styles.card, { width, minHeight }, narrow && styles.narrow]}>
      <SecondLine color={Colors.mineShaft} text={title} />
      <BodyText bold color={Colors.greenGoal2} text={Formatter.currencyWithSpace(price)} />
      <SecondLine text={getText('quotations.dolarMepSubtitle')} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  narrow: { paddingHorizontal: 7 },
  card: { ...frame, paddingHorizontal: 11, paddingVertical: 8, backgroundColor: Colors.white },
});
