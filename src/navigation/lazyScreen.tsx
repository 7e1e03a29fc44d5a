import { loadTexts } from '@/i18n/loadTexts';
import { loadDrawings } from '@/theme/drawings/loadDrawings';

import type { LateCode, ScreenModule } from './LateCode';
import { LateScreen } from './LateScreen';
import type { LoadingLook } from './ScreenLoading';

/**
 * A screen whose code comes ahead of time (`lateFeatures`) or when it is first opened. It stands under a header that is
 * there already; a feature that draws its own is a `lazyStack`.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ScreenModule<Props>>,
  look: LoadingLook = {},
) {
  let arriving: Promise<ScreenModule<Props>> | undefined;
  const code: LateCode<Props> = {
    module: undefined,
    bring() {
      arriving ??= fetchAll().catch((error) => {
        arriving = undefined;
        throw error;
      });
      return arriving;
    },
  };

  /** The modules read texts while they load, so those come first. */
  async function fetchAll() {
    await Promise.all([loadTexts(), loadDrawings()]);
    code.module = await load();
    return code.module;
  }

  // React's own `lazy` would show its stand-in for 300 ms even when the code is there.
  return Object.assign((screen: Props) => <LateScreen code={code} look={look} screen={screen} />, {
    bring: code.bring,
    title: look.title,
  });
}
