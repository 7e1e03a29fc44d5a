import { useRef, useState } from 'react';

/** The sheets of a screen, one at a time. What follows a sheet begins once it has left, so that nothing gets lost. */
export function useSheets<Name extends string>() {
  const [shown, setShown] = useState<Name>();
  const next = useRef<() => void>(undefined);
  const close = () => setShown(undefined);
  return {
    show: setShown,
    close,
    closeThen(goOn: () => void) {
      next.current = goOn;
      close();
    },
    /** For the sheet of this name. */
    of: (name: Name) => ({
      visible: shown === name,
      onClose: close,
      onGone() {
        const goOn = next.current;
        next.current = undefined;
        goOn?.();
      },
    }),
  };
}
