import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { Pager } from '@/components/lists/Pager';
import { StoriesSteps } from '@/components/progress/StoriesSteps';
import { onKey } from '@/platform/onKey';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { isScreenReaderOn } from '@/platform/screenReader';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { CloseCross } from './CloseCross';

export type Stories = {
  cards: readonly { render: () => ReactNode }[];
  /** Called when the cross is pressed. */
  handleCancel?: (() => void) | undefined;
  /** Index of a card. A change opens that card, unless the last one is open. */
  nextStep?: number | undefined;
};

type Props = Stories & {
  /** Renders the content below a card. Its space is reserved when empty, so that the cards don't move. */
  renderFoot?: ((card: number, showNext: () => void, showPrevious: () => void) => ReactNode) | undefined;
  /** Whether the foot has no button to go on, so that the cards have to turn by themselves for everybody. */
  alwaysTurns?: boolean;
};

/**
 * Cards that follow one another by themselves. A finger can pause them or swipe to another one. They wait for customers
 * who need more time: with a screen reader, with reduced motion, or once they have scrolled or pressed a key.
 */
export function StoriesPage({
  cards,
  handleCancel = noop,
  nextStep,
  renderFoot,
  alwaysTurns = false,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [paused, setPaused] = useState(false);
  const last = cards.length - 1;
  // Equals `cards.length` after the last card, which fills every progress bar.
  const [index, setIndex] = useState(0);
  const [lastNextStep, setLastNextStep] = useState(nextStep);
  if (nextStep !== lastNextStep) {
    setLastNextStep(nextStep);
    if (nextStep !== undefined && index !== last) setIndex(nextStep);
  }
  const showNext = () => setIndex(index + 1);
  const showPrevious = () => setIndex(Math.min(index, last) - 1);

  const needsTime = useRef(false);
  const giveTime = () => {
    needsTime.current = true;
  };
  useEffect(() => {
    void isScreenReaderOn().then((isOn) => {
      needsTime.current ||= isOn;
    });
    return onKey(() => {
      needsTime.current = true;
    });
  }, []);
  function turn() {
    const waits = !alwaysTurns && (needsTime.current || prefersReducedMotion());
    if (!waits || index === last) showNext();
  }

  return (
    <View
      {...{ onWheel: giveTime }}
      style={[styles.page, { paddingTop: Math.max(16, top + 8), paddingBottom: bottom + 16 }]}
    >
      <StatusBar barStyle="dark-content" />
      <StoriesSteps steps={cards.length} currentStep={index} pauseTimer={paused} onFinishStep={turn} />
      <View style={styles.cross}>
        <CloseCross color={Colors.black} onPress={handleCancel} />
      </View>
      <Pager page={Math.min(index, last)} onPage={setIndex} style={styles.page}>
        {cards.map(({ render }, card) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is identified by its position
          <ScrollView key={card} onScroll={giveTime} contentContainerStyle={styles.card}>
            <Pressable
              accessible={false}
              tabIndex={-1}
              onPressIn={() => setPaused(true)}
              onPressOut={() => setPaused(false)}
              style={[styles.card, styles.touched]}
            >
              {render()}
            </Pressable>
          </ScrollView>
        ))}
      </Pager>
      {renderFoot ? (
        <View style={styles.foot}>{renderFoot(Math.min(index, last), showNext, showPrevious)}</View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cross: { alignItems: 'flex-end', padding: 16 },
  card: { flexGrow: 1 },
  /** Otherwise browsers would mark a word under a finger that pauses the card. */
  touched: { userSelect: 'none' } as ViewStyle,
  foot: { minHeight: 56, marginHorizontal: 16 },
});
