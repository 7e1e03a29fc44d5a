import { useEffect, useRef, useState } from 'react';

import type { CameraHandle, Face } from '@/components/cameras/Camera.types';

import type { Picture } from './IdentityProvider';
import {
  checkLifeTestConditions,
  checkSelfieConditions,
  getRandomLifeTest,
  hasOtherGestures,
  SMILE,
} from './lifeTests';
import { takeFace } from './takeFace';
import { useShutterTimer } from './useShutterTimer';

/** How long faces are ignored at first, while the applicant still reads or gets into place. */
const ARRIVAL_MS = 3000;
const AFTER_GESTURE_MS = 1500;
/** How long to wait for the gesture before the applicant gets advice. */
const HELP_MS = 15_000;

const firstGesture = () => (hasOtherGestures ? getRandomLifeTest() : SMILE);

/** Waits for a face in the right place, or for a gesture, and photographs it. `side` is the width of the preview. */
export function useFaceScan({ isLifeTest, side }: { isLifeTest: boolean; side: number }) {
  const camera = useRef<CameraHandle>(null);
  const countsFrom = useRef(Number.POSITIVE_INFINITY);
  const [isReady, setReady] = useState(false);
  const [step, setStep] = useState<'looking' | 'counting' | 'taking'>('looking');
  const [held, setHeld] = useState<Picture>();
  const [gesture, setGesture] = useState(firstGesture);
  /** Whether the sheet that shows the gesture is open. */
  const [isExplained, setExplained] = useState(isLifeTest);
  const [needsHelp, setNeedsHelp] = useState(false);

  const isLooking = step === 'looking' && !held;
  const showsShutter = useShutterTimer(isReady && isLooking && !isLifeTest);
  const waitsForGesture = isReady && isLooking && isLifeTest && !isExplained;

  useEffect(() => {
    countsFrom.current = Date.now() + ARRIVAL_MS;
  }, []);
  useEffect(() => {
    if (!waitsForGesture) return;
    const timer = setTimeout(() => setNeedsHelp(true), HELP_MS);
    return () => {
      clearTimeout(timer);
      setNeedsHelp(false);
    };
  }, [waitsForGesture]);

  function ask(next: typeof gesture) {
    setGesture(next);
    setExplained(isLifeTest);
  }

  function lookAgain() {
    setHeld(undefined);
    ask(firstGesture());
    camera.current?.resume();
  }

  async function take() {
    setStep('taking');
    const picture = camera.current && (await takeFace(camera.current).catch(() => undefined));
    if (picture) setHeld(picture);
    else lookAgain();
    setStep('looking');
  }

  function look([face]: readonly Face[]) {
    if (!face || !isLooking || isExplained || Date.now() < countsFrom.current) return;
    if (!isLifeTest) {
      if (checkSelfieConditions(face, side)) setStep('counting');
    } else if (checkLifeTestConditions(face, gesture)) void take();
  }

  return {
    camera,
    isReady,
    isLooking,
    isCounting: step === 'counting',
    held,
    gesture,
    isExplained,
    needsHelp,
    showsShutter,
    setReady,
    look,
    lookAgain,
    take: () => void take(),
    count: () => setStep('counting'),
    changeGesture: () => ask(getRandomLifeTest(gesture)),
    startLooking() {
      countsFrom.current = Date.now() + AFTER_GESTURE_MS;
      setExplained(false);
    },
  };
}
