import { type ComponentType, lazy } from 'react';

import { loadTexts } from '@/i18n/loadTexts';

/** A feature's stack, loaded together with the texts when it is first opened. */
export function lazyStack<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  return lazy(async () => {
    const [stack] = await Promise.all([load(), loadTexts()]);
    return stack;
  });
}
