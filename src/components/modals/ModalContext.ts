import { createContext } from 'react';

import { noop } from '@/utils/noop';

/** What components inside a modal know about it. */
export const ModalContext = createContext({
  /** Whether there is a modal around the component at all. */
  isModal: false,
  /** `false` while the modal closes. */
  shown: true,
  /** Asks the parent to close the modal. Several calls in a row count once. */
  close: noop,
  /** Called on a tap beside the content. Closes the modal, unless such taps may not close it. */
  tapAway: noop,
});
