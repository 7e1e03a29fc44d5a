import type { ComponentType } from 'react';

export type ScreenModule<Props> = { default: ComponentType<Props> };

/** The code of a screen that isn't part of the first download. */
export type LateCode<Props> = {
  /** Once it is there. */
  module: ScreenModule<Props> | undefined;
  /** Fetches it, once for all who ask. What has failed may be asked for again. */
  bring: () => Promise<ScreenModule<Props>>;
};
