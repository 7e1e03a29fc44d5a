import { type ReactNode, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { Pager } from '@/components/lists/Pager';
import { StoriesSteps } from '@/components/progress/StoriesSteps';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { CloseCross } from './CloseCross';

export type Stories = {
  cards: readonly { render: () => ReactNode }[];
  /** The cross. */
  handleCancel?: (() => void) | undefined;
  /** Another number leads to the next card. */
  nextStep?: number | undefined;
};

type Props = Stories & {
  /** Stands under a card. It keeps its room when empty, so that the cards stay where they are. */
  renderFoot?: ((card: number, showNext: () => void, showPrevious: () => void) => ReactNode) | undefined;
};

/** Cards that follow one another by themselves; a finger holds one, or changes it. */
export function StoriesPage({ cards, handleCancel = noop, nextStep, renderFoot }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const [paused, setPaused] = useState(false);
  const last = cards.length - 1;
  // After the last card it goes beyond: every bar is full then.
  const [index, setIndex] = useState(0);
  const [lastNextStep, setLastNextStep] = useState(nextStep);
  if (nextStep !== lastNextStep) {
    setLastNextStep(nextStep);
    if (nextStep !== undefined && index !== last) setIndex(nextStep);
  }
  const showNext = () => setIndex(index + 1);
  const showPrevious = () => setIndex(Math.min(index, last) - 1);

  return (
    <View style={[styles.page, { paddingTop: Math.max(16, top + 8), paddingBottom: bottom + 16 }]}>
      <StatusBar barStyle="dark-content" />
      <StoriesSteps steps={cards.length} currentStep={index} pauseTimer={paused} onFinishStep={showNext} />
      <View style={styles.cross}>
        <CloseCross color={Colors.black} onPress={handleCancel} />
      </View>
      <Pager page={Math.min(index, last)} onPage={setIndex} style={styles.page}>
        {cards.map(({ render }, card) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a card is its place
          <ScrollView key={card} contentContainerStyle={styles.card}>
            <Pressable
              accessible={false}
              tabIndex={-1}
              onPressIn={() => setPaused(true)}
              onPressOut={() => setPaused(false)}
              style={styles.card}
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
  foot: { minHeight: 56, marginHorizontal: 16 },
});
