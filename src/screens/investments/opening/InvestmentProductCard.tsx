import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { BodyText, Title, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = { type: 'mep' | 'fci' };

const drawings: Record<Props['type'], DrawingName[]> = {
  mep: ['moneyPlus', 'rechargeMoney', 'fileCross'],
  fci: ['moneyPlus', 'rechargeMoney', 'xCircle'],
};

const CLOSED = 48;
const OPEN = 185;
const last = (duration: number) => ({ duration, reduceMotion: ReduceMotion.System });

/** A product that the account gives access to. Pressing it shows the advantages. */
export function InvestmentProductCard({ type }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [content, setContent] = useState(OPEN); // measured, as large letters need more than `OPEN`
  const height = useSharedValue(CLOSED);
  const opacity = useSharedValue(0);
  const unfold = useAnimatedStyle(() => ({ height: height.get() }));
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  function toggle() {
    height.set(withTiming(isOpen ? CLOSED : Math.max(content, OPEN), last(isOpen ? 500 : 300)));
    opacity.set(withTiming(isOpen ? 0 : 1, last(isOpen ? 250 : 500)));
    setOpen(!isOpen);
  }
  return (
    <Touchable
      aria-expanded={isOpen}
      onPress={toggle}
      style={GlobalStyles.card}
      testID={`InvestmentProductCard.${type}`}
    >
      <Animated.View style={[styles.fold, unfold]}>
        <View onLayout={({ nativeEvent }) => setContent(nativeEvent.layout.height)}>
          <View style={styles.title}>
            <Zivu name={type} size={24} color={Colors.mineShaft} />
            <Title style={styles.text} text={getText(`investmentAccount.${type}.title`)} />
            <Zivu name={isOpen ? 'caretUp' : 'caretDown'} size={24} color={Colors.mineShaft} />
          </View>
          <Animated.View aria-hidden={!isOpen} style={[styles.items, fade]}>
            {(['item1', 'item2', 'item3'] as const).map((item, index) => (
              <View key={item} style={styles.item}>
                <Zivu name={drawings[type][index]} size={24} color={Colors.mineShaft} />
                <BodyText style={styles.text} text={getText(`investmentAccount.${type}.${item}`)} />
              </View>
            ))}
          </Animated.View>
        </View>
      </Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fold: { overflow: 'hidden' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: CLOSED, paddingHorizontal: 16 },
  text: { flex: 1 },
  items: { gap: 16, paddingTop: 8, paddingBottom: 16, paddingHorizontal: 16 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
