import { type DimensionValue, View } from 'react-native';

export type EmptyRoomProps = { width?: DimensionValue | undefined; height?: DimensionValue | undefined };

/**
 * The room of a drawing that hasn't come yet. The button around it takes the taps: one that began on something gone by
 * its end would be lost.
 */
export const EmptyRoom = ({ width, height }: EmptyRoomProps) => (
  <View pointerEvents="none" style={{ width, height }} />
);
