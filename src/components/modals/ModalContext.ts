import { createContext } from 'react';

import { noop } from '@/utils/noop';

/** What the parts of a modal know of the modal that they stand in. */
export const ModalContext = createContext({
  /** Off while it leaves. */
  shown: true,
  /** Asks the owner to close it: once, however often and however someone asks. */
  close: noop,
  /** The same for a tap beside what it shows; does nothing where such a tap may not close it. */
  tapAway: noop,
});
