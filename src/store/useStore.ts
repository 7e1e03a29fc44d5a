import { useSelector } from 'react-redux';

import type { TypeStore } from './TypeStore';

/**
 * Returns a value from the store and redraws the caller when it changes. `pick` must return a field, never a new
 * object. Not just an alias of `useSelector`: that would add a second copy of its library to the first download.
 */
export const useStore = <Value>(pick: (state: TypeStore) => Value): Value => useSelector(pick);
