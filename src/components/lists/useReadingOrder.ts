import type { Ref } from 'react';
import type { ViewInstance, ViewProps } from 'react-native';

export type Cell = { ref?: Ref<ViewInstance>; index?: number };

/** Returns nothing on phones, whose screen readers follow the order on the screen. */
export const useReadingOrder = (_: Cell): ViewProps => ({});
