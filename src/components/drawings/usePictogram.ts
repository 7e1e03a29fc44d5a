import { useSyncExternalStore } from 'react';

import type { PictogramTable } from '@/theme/drawings/Pictogram';
import { awaitPictograms, findPictogram } from '@/theme/drawings/pictograms';

/** The drawing of a name, as soon as it is there; see `findPictogram`. */
export const usePictogram = (group: keyof PictogramTable, name: string) =>
  useSyncExternalStore(awaitPictograms, () => findPictogram(group, name));
