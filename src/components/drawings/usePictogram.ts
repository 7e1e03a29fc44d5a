import { useSyncExternalStore } from 'react';

import type { PictogramTable } from '@/theme/drawings/Pictogram';
import { awaitPictograms, findPictogram } from '@/theme/drawings/pictograms';

/** Returns the drawing of a name once it is loaded; see `findPictogram`. */
export const usePictogram = (group: keyof PictogramTable, name: string) =>
  useSyncExternalStore(awaitPictograms, () => findPictogram(group, name));
