import { useEffect } from 'react';

import { loadDrawings } from '@/theme/drawings/loadDrawings';
import { noop } from '@/utils/noop';

import { EmptyRoom, type EmptyRoomProps } from './EmptyRoom';

/** Keeps the room of a drawing that hasn't come yet, and sends for it. */
export function DrawingSpace(room: EmptyRoomProps) {
  useEffect(() => {
    loadDrawings().catch(noop);
  }, []);
  return <EmptyRoom {...room} />;
}
