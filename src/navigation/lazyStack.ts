import type { TextKey } from '@/i18n/getText';

import type { ScreenModule } from './LateCode';
import { lazyScreen } from './lazyScreen';
import type { LoadingLook } from './ScreenLoading';

/** Makes a feature's stack, whose code is loaded later. Until then it shows a header with this title and a skeleton. */
export const lazyStack = <Props extends object>(
  title: TextKey,
  load: () => Promise<ScreenModule<Props>>,
  ground?: LoadingLook['ground'],
) => lazyScreen(load, { title, ground, withHeader: true });
