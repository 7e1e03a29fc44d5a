import { type DimensionValue, View } from 'react-native';

export type EmptyRoomProps = { width?: DimensionValue | undefined; height?: DimensionValue | undefined };

/**
 * Reserves the space of a drawing that isn't loaded yet. It leaves taps to the button around it, because a tap on it
 * would be lost if the drawing arrived meanwhile.
 */
export const EmptyRoom = ({ width, height }: EmptyRoomProps) => (
  <View pointerEvents="none" style={{ width, height }} />
);
