import { useEffect, useState } from 'react';

import { ModalBase } from '@/components/modals/ModalBase';
import { useStore } from '@/store/useStore';

import { LoginLoaderDrawing } from './LoginLoaderDrawing';

/** A shorter look at it would be a flicker. */
const LEAST_MS = 300;

/** The moving mark that fills the screen while a login runs. */
export function VideoLoader() {
  const wanted = useStore((state) => state.app.videoLoader);
  const [tooSoon, setTooSoon] = useState(false);

  useEffect(() => {
    if (!wanted) return;
    setTooSoon(true);
    // Runs on after the flag has fallen: it is what keeps the drawing until then.
    setTimeout(() => setTooSoon(false), LEAST_MS);
  }, [wanted]);

  const visible = wanted || tooSoon;
  return (
    <ModalBase freesEarly visible={visible}>
      {visible ? <LoginLoaderDrawing /> : null}
    </ModalBase>
  );
}
