import type { Store } from 'redux';

import type { ChilloutAction } from './generateChillout';
import type { TypeStore } from './TypeStore';

/** Holds the one store once `startStore` has made it. */
export const storeHolder: { current: Store<TypeStore, ChilloutAction> | undefined } = { current: undefined };
