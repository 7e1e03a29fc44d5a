import { navigationRef } from '@/utils/navigationRef';

/**
 * Whether the login is the page in front, also while the app starts. It stays mounted below an opening or the page of a
 * mailed link, which its notices must not cover: closing one ends the app, and the applicant's photos would be lost.
 */
export const isAtLogin = (): boolean =>
  !navigationRef.isReady() || navigationRef.getCurrentRoute()?.name === 'LoginScreen';
