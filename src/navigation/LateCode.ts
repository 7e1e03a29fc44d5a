import type { ComponentType } from 'react';

export type ScreenModule<Props> = { default: ComponentType<Props> };

/** The code of a screen that is loaded separately, after the start of the app. */
export type LateCode<Props> = {
  /** `undefined` until the code is loaded. */
  module: ScreenModule<Props> | undefined;
  /** Loads the code, only once however often it is called. After a failure the next call tries again. */
  bring: () => Promise<ScreenModule<Props>>;
};
