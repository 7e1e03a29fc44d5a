import { createContext } from 'react';

/** Whether a field can open the keyboard: on a phone, a modal's window can't before it has shown. */
export const KeyboardContext = createContext(true);
