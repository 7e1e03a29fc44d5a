import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { BodyText, Title, Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { useMoving } from '@/utils/useMoving';

type Props = { type: 'mep' | 'fci' };

const drawings: Record<Props['type'], DrawingName[]> = {
  mep: ['moneyPlus', 'rechargeMoney', 'fileCross'],
  fci: ['moneyPlus', 'rechargeMoney', 'xCircle'],
};

const CLOSED = 48;
const OPEN = 185;

/** A product that the account gives access to. Pressing it shows the advantages. */
export function InvestmentProductCard({ type }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [content, setContent] = useState(OPEN); // measured, as large letters need more than `OPEN`
  const full = Math.max(content, OPEN);
  const height = useMoving(isOpen ? full : CLOSED, { duration: isOpen ? 300 : 500, resizes: true });
  const opacity = useMoving(isOpen ? 1 : 0, { duration: isOpen ? 500 : 250 });
  return (
    <Touchable
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={GlobalStyles.card}
      testID={`InvestmentProductCard.${type}`}
    >
      <Animated.View style={[styles.fold, { height }]}>
        <View onLayout={({ nativeEvent }) => setContent(nativeEvent.layout.height)}>
          <View style={styles.title}>
            <Zivu name={type} size={24} color={Colors.mineShaft} />
            <Title style={styles.text} text={getText(`investmentAccount.${type}.title`)} />
            <Zivu name={isOpen ? 'caretUp' : 'caretDown'} size={24} color={Colors.mineShaft} />
          </View>
          <Animated.View aria-hidden={!isOpen} style={[styles.items, { opacity }]}>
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
