import { type ComponentType, lazy } from 'react';

import { loadTexts } from '@/i18n/loadTexts';
import { loadDrawings } from '@/theme/drawings/loadDrawings';

/** A feature's stack, loaded when it is first opened. Its modules read texts while they load, so those come first. */
export function lazyStack<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  return lazy(async () => {
    await Promise.all([loadTexts(), loadDrawings()]);
    return load();
  });
}
