import { navigationRef } from '@/utils/navigationRef';

import { resetTo } from './resetTo';

/** The home, with nothing to go back to: what lies behind is done. */
export const goHome = (): void => resetTo(navigationRef, [{ name: 'HomeStack' }]);
