import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

export type Wheel = (steps: number, at: { x: number; y: number }) => void;

/** Does nothing: phones have no wheel. */
export function useWheel(_host: RefObject<ViewInstance | null>, _onWheel: Wheel): void {}
