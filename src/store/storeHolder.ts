import type { Store } from 'redux';

import type { ChilloutAction } from './generateChillout';
import type { TypeStore } from './TypeStore';

/** Holds the app's store, after `startStore` has created it. */
export const storeHolder: { current: Store<TypeStore, ChilloutAction> | undefined } = { current: undefined };
