import { useEffect } from 'react';
import { type DimensionValue, View } from 'react-native';

import { loadDrawings } from '@/theme/drawings/loadDrawings';
import { noop } from '@/utils/noop';

type Props = { width?: DimensionValue | undefined; height?: DimensionValue | undefined };

/** Keeps the room of a drawing that hasn't come yet, and sends for it. */
export function DrawingSpace({ width, height }: Props) {
  useEffect(() => {
    loadDrawings().catch(noop);
  }, []);
  return <View style={{ width, height }} />;
}
