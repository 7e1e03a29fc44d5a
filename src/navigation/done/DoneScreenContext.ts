import { createContext } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** What the parts of an animated done screen share. */
export type DoneScreenContextValue = {
  animations: {
    /** From -100, above its place, to 0. */
    doneDidiTranslateY: SharedValue<number>;
  };
};

export const DoneScreenContext = createContext<DoneScreenContextValue | undefined>(undefined);
