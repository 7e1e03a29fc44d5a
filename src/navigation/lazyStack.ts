import type { TextKey } from '@/i18n/getText';

import type { ScreenModule } from './LateCode';
import { lazyScreen } from './lazyScreen';
import type { LoadingLook } from './ScreenLoading';

/** A feature's stack. While its code arrives, its page stands already: the header with this title, ground and skeletons. */
export const lazyStack = <Props extends object>(
  title: TextKey,
  load: () => Promise<ScreenModule<Props>>,
  ground?: LoadingLook['ground'],
) => lazyScreen(load, { title, ground, withHeader: true });
