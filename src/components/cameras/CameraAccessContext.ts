import { createContext } from 'react';

/** Whether a camera shows its notice for lack of permission. `false` when it couldn't start, as when it is in use. */
export const CameraAccessContext = createContext(true);
