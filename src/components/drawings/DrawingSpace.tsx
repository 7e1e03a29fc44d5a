import { useEffect } from 'react';

import { loadDrawings } from '@/theme/drawings/loadDrawings';
import { noop } from '@/utils/noop';

import { EmptyRoom, type EmptyRoomProps } from './EmptyRoom';

/** Reserves the space of a drawing that isn't loaded yet, and loads it. */
export function DrawingSpace(room: EmptyRoomProps) {
  useEffect(() => {
    loadDrawings().catch(noop);
  }, []);
  return <EmptyRoom {...room} />;
}
