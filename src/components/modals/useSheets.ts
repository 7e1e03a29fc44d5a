import { useState } from 'react';

import { modalsGone } from './openModals';

/** Opens and closes the sheets of a screen, one at a time. */
export function useSheets<Name extends string>() {
  const [shown, show] = useState<Name>();
  const close = () => show(undefined);
  return {
    show,
    close,
    closeThen(goOn: () => void) {
      close();
      void modalsGone().then(goOn);
    },
    /** Returns the props for the sheet of this name. */
    of: (name: Name) => ({ visible: shown === name, onClose: close }),
  };
}
