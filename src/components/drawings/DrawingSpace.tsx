import { useEffect } from 'react';
import { type DimensionValue, View } from 'react-native';

import { loadDrawings } from '@/theme/drawings/loadDrawings';
import { noop } from '@/utils/noop';

type Props = { width?: DimensionValue | undefined; height?: DimensionValue | undefined };

/**
 * Keeps the room of a drawing that hasn't come yet, and sends for it. The button around it takes the taps: one that
 * began on something gone by its end would be lost.
 */
export function DrawingSpace({ width, height }: Props) {
  useEffect(() => {
    loadDrawings().catch(noop);
  }, []);
  return <View pointerEvents="none" style={{ width, height }} />;
}
