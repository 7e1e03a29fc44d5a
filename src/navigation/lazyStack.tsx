import { type ComponentType, lazy } from 'react';

import { loadTexts } from '@/i18n/loadTexts';
import { loadDrawings } from '@/theme/drawings/loadDrawings';

import { LoadAgain } from './LoadAgain';

/** A feature's stack, loaded when it is first opened. Its modules read texts while they load, so those come first. */
export function lazyStack<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  const bring = async () => {
    await Promise.all([loadTexts(), loadDrawings()]);
    return load();
  };
  // What fails once stays failed for `lazy`, and would take the whole app down.
  return lazy(() =>
    bring().catch(() => ({ default: (screen: Props) => <LoadAgain load={bring} screen={screen} /> })),
  );
}
