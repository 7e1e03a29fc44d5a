import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MyButton } from '@/components/buttons/MyButton';
import { Pager } from '@/components/lists/Pager';
import { StoriesSteps } from '@/components/progress/StoriesSteps';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { CloseCross } from './CloseCross';
import { Glide } from './Glide';
import { ModalBase } from './ModalBase';

type Stories = {
  cards: readonly { render: () => ReactNode }[];
  /** The cross and the system's back. */
  handleCancel?: (() => void) | undefined;
  onPressButton?: (() => void) | undefined;
  /** No button at all. */
  isMep?: boolean | undefined;
  /** The button waits for the last card, and leads to the tutorial. */
  hasButtonOnlyLastStep?: boolean | undefined;
  /** Another number leads to the next card. */
  nextStep?: number | undefined;
};

/** Cards over the whole screen that follow one another by themselves; a finger holds one, or changes it. */
export const StoriesModal = ({ visible, ...stories }: Stories & { visible: boolean }) => (
  <ModalBase visible={visible} onClose={stories.handleCancel} veilCloses={false} veilColor={Colors.white}>
    <Glide way="card" style={styles.page}>
      <StoriesPage {...stories} />
    </Glide>
  </ModalBase>
);

function StoriesPage({
  cards,
  handleCancel = noop,
  onPressButton = noop,
  isMep = false,
  hasButtonOnlyLastStep = false,
  nextStep,
}: Stories) {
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

  return (
    <View style={[styles.page, { paddingTop: Math.max(16, top + 8), paddingBottom: bottom + 16 }]}>
      <StatusBar barStyle="dark-content" />
      <StoriesSteps
        steps={cards.length}
        currentStep={index}
        pauseTimer={paused}
        onFinishStep={() => setIndex(index + 1)}
      />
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
      {isMep ? null : (
        <View style={styles.foot}>
          {hasButtonOnlyLastStep && index !== last ? null : (
            <MyButton
              label={getText(hasButtonOnlyLastStep ? 'dolarMep.watchTutorial' : 'request')}
              onPressButton={onPressButton}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  cross: { alignItems: 'flex-end', padding: 16 },
  card: { flexGrow: 1 },
  /** Keeps its room without a button, so that the cards stay where they are. */
  foot: { minHeight: 56, marginHorizontal: 16 },
});
