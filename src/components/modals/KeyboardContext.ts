import { createContext } from 'react';

/** Whether a field can open the keyboard. On a phone, one in a modal can't until the modal has appeared. */
export const KeyboardContext = createContext(true);
