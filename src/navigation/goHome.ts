import { navigationRef } from '@/utils/navigationRef';

import { resetTo } from './resetTo';

/** To a new home, with nothing to go back to. Where one lies below, `backHome` is quicker. */
export const goHome = (): void => resetTo(navigationRef, [{ name: 'HomeStack' }]);
