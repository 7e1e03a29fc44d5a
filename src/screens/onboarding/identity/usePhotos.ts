import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import { useIdentity } from './IdentityProvider';
import { parseDniBarcode } from './parseDniBarcode';
import { photoSteps } from './photoSteps';
import { readDocument } from './readDocument';

/** Returns which photo comes next. Once both sides of the document are taken, reads the applicant's data from them. */
export function usePhotos() {
  const { identity, keep, forget } = useIdentity();
  const { loading, waitFor } = useLoading();
  const isFocused = useIsFocused();
  const steps = photoSteps();
  const step = steps.filter(({ photo }) => identity[photo]).length;
  const lastStep = useRef(0);

  const comeBack = useEffectEvent(async () => {
    const done = steps[lastStep.current];
    const isTaken = step > lastStep.current;
    lastStep.current = step;
    if (!done) return;
    void OnboardingService.informSubprocess(done.finishCode); // only a report, so nothing waits for it
    if (done.photo !== 'back' || !isTaken) return;
    const document =
      parseDniBarcode(identity.barcode ?? '') ?? (await waitFor(readDocument(identity)).catch(noop));
    if (document) keep({ document });
  });
  useEffect(() => {
    if (isFocused) void comeBack();
  }, [isFocused]);

  function startAgain() {
    lastStep.current = 0;
    forget();
  }
  return { step, loading, startAgain };
}
