import { type DimensionValue, View } from 'react-native';

export type EmptyRoomProps = { width?: DimensionValue | undefined; height?: DimensionValue | undefined };

/**
 * Reserves the space of a drawing that isn't loaded yet. It leaves taps to the button around it: one that began here
 * would be lost if the drawing arrived before it ended.
 */
export const EmptyRoom = ({ width, height }: EmptyRoomProps) => (
  <View pointerEvents="none" style={{ width, height }} />
);
