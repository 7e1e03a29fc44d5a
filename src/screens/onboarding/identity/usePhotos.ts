import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { forgetPhotos } from '@/platform/photoCache';
import { OnboardingService } from '@/services/OnboardingService';
import { AppActions } from '@/store/appSlice';
import SessionStore, { clearDocumentStep, clearSelfieStep } from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

import { cameraStore } from './cameraStore';
import type { DniData } from './DniData';
import { parseDniBarcode } from './parseDniBarcode';
import { photoSteps } from './photoSteps';
import { readDocument } from './readDocument';

type Taken = { image: string; base64?: string };

const FRONT = 0;
const BACK = 1;
const SELFIE = 2;

/** What the camera that was opened for a step has left behind, if a photo was taken and confirmed. */
function collect(step: number): Taken | undefined {
  if (step <= BACK) {
    const { picture, uri } = cameraStore.documentScanner;
    delete cameraStore.documentScanner.picture; // or it would count as the next side, too
    delete cameraStore.documentScanner.uri;
    return picture && uri ? { image: uri, base64: picture.base64 } : undefined;
  }
  const { selfieUri, lifeTest } = SessionStore.onboarding;
  const image = step === SELFIE ? selfieUri : lifeTest.uri;
  return image ? { image } : undefined;
}

/** The photos taken so far, and who the document says the applicant is. */
export function usePhotos() {
  const step = useStore(({ app }) => app.currentStep);
  const [photos, setPhotos] = useState<Taken[]>([]);
  const [reading, setReading] = useState<DniData>();
  const [isReading, setIsReading] = useState(false);
  const isFocused = useIsFocused();
  const isOpen = useRef(false);

  function startAgain() {
    setPhotos([]);
    setReading(undefined); // the next document may be another one
    AppActions.setCurrentStep({ currentStep: FRONT });
    cameraStore.cleanCameraStore();
    clearDocumentStep();
    clearSelfieStep();
    SessionStore.onboarding.selfieUri = undefined;
    void forgetPhotos().catch(noop);
  }

  async function readBarcode(back: string) {
    const read = parseDniBarcode(cameraStore.documentScanner.barcode ?? '');
    if (read) return setReading(read);
    setIsReading(true);
    const answer = await readDocument({ front: photos[FRONT]?.base64 ?? '', back }).catch(noop);
    if (answer) setReading(answer);
    setIsReading(false);
  }

  const comeBack = useEffectEvent(() => {
    if (!isOpen.current) startAgain();
    const current = isOpen.current ? step : FRONT;
    isOpen.current = true;
    const done = photoSteps()[current];
    if (!done) return;
    void OnboardingService.informSubprocess(done.finishCode); // nobody waits for a tally
    const taken = collect(current);
    if (!taken) return;
    setPhotos([...photos.slice(0, current), taken]);
    AppActions.setCurrentStep({ currentStep: current + 1 });
    if (current === BACK) void readBarcode(taken.base64 ?? '');
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);

  const pictures = { front: photos[FRONT]?.base64 ?? '', back: photos[BACK]?.base64 ?? '' };
  return { step, photos, pictures, reading, isReading, startAgain };
}
