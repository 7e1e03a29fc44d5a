import { createContext } from 'react';

/** Whether the page around a component has ever had data. Until then, a loader covers it. */
export const FilledContext = createContext(true);
