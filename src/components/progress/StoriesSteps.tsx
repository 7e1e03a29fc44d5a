import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

const TICK_MS = 50;
const TICKS = 100;

function Bar({ width, part }: { width: number; part: number }) {
  return (
    <View style={[styles.bar, { width }]}>
      <View style={[styles.fill, { width: `${part * 100}%` }]} />
    </View>
  );
}

type RunningBarProps = { width: number; paused: boolean; onFull: () => void };

/** The bar of the current story. Once full, it calls `onFull` repeatedly until the next story shows. */
function RunningBar({ width, paused, onFull }: RunningBarProps) {
  const ticks = useRef(0);
  const [part, setPart] = useState(0);
  const tick = useEffectEvent(() => {
    if (ticks.current >= TICKS) return onFull();
    ticks.current += 1;
    setPart(ticks.current / TICKS);
  });
  useEffect(() => {
    if (paused) return;
    const timer = setInterval(() => tick(), TICK_MS);
    return () => clearInterval(timer);
  }, [paused]);
  return <Bar width={width} part={part} />;
}

type Props = {
  steps: number;
  currentStep: number;
  pauseTimer?: boolean | undefined;
  onFinishStep?: (() => void) | undefined;
};

/** The progress bars above stories, each of which lasts five seconds. */
export function StoriesSteps({ steps, currentStep, pauseTimer = false, onFinishStep = noop }: Props) {
  const window = useWindowDimensions();
  const width = (window.width - 12 * steps) / steps;
  return (
    <View style={styles.row} aria-hidden>
      {[...Array(steps).keys()].map((step) =>
        step === currentStep ? (
          <RunningBar key={step} width={width} paused={pauseTimer} onFull={onFinishStep} />
        ) : (
          <Bar key={step} width={width} part={step < currentStep ? 1 : 0} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  bar: { height: 2, marginHorizontal: 2, backgroundColor: Colors.borderGrey },
  fill: { height: 2, backgroundColor: Colors.mineShaft },
});
