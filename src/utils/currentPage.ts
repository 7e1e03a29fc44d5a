import { navigationRef } from './navigationRef';

/** Returns a key that identifies the page in front; `undefined` before there is one. */
export const currentPage = (): string | undefined =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;
