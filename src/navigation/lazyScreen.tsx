import { loadTexts } from '@/i18n/loadTexts';
import { loadDrawings } from '@/theme/drawings/loadDrawings';

import type { LateCode, ScreenModule } from './LateCode';
import { LateScreen } from './LateScreen';
import type { LoadingLook } from './ScreenLoading';

/**
 * Makes a screen whose code is preloaded (`lateFeatures`) or loaded when it first opens. The header above it must be
 * there already: for a feature that draws its own, use `lazyStack`.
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

  /** Loads texts and drawings first, because the screen's modules read texts while they are evaluated. */
  async function fetchAll() {
    await Promise.all([loadTexts(), loadDrawings()]);
    code.module = await load();
    return code.module;
  }

  // React's own `lazy` would show its fallback for 300 ms even when the code is there.
  return Object.assign((screen: Props) => <LateScreen code={code} look={look} screen={screen} />, {
    bring: code.bring,
    title: look.title,
  });
}
