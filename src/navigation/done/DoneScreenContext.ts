import { createContext } from 'react';
import type { Animated } from 'react-native';

/** The values that the parts of an `AnimatedDoneScreen` share. */
export type DoneScreenContextValue = {
  animations: {
    /** Vertical offset of the tick, which drops from -100 to 0. */
    doneDidiTranslateY: Animated.Value;
  };
};

export const DoneScreenContext = createContext<DoneScreenContextValue | undefined>(undefined);
