import { useEffect, useState } from 'react';

import { ModalBase } from '@/components/modals/ModalBase';
import { useStore } from '@/store/useStore';

import { LoginLoaderDrawing } from './LoginLoaderDrawing';

/** Minimum time on screen, to avoid a flicker. */
const LEAST_MS = 300;

/** The animated logo that fills the screen during a login. */
export function VideoLoader() {
  const wanted = useStore((state) => state.app.videoLoader);
  const [tooSoon, setTooSoon] = useState(false);

  useEffect(() => {
    if (!wanted) return;
    setTooSoon(true);
    // Not cleared when `wanted` turns false: the loader stays until the minimum time is over.
    setTimeout(() => setTooSoon(false), LEAST_MS);
  }, [wanted]);

  const visible = wanted || tooSoon;
  return (
    <ModalBase freesEarly visible={visible}>
      {visible ? <LoginLoaderDrawing /> : null}
    </ModalBase>
  );
}
