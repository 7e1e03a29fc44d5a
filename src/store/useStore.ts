import { useSelector } from 'react-redux';

import type { TypeStore } from './TypeStore';

/**
 * One value of the store; the caller draws again only when it changes. Pick a field, never a new object. A mere alias of
 * `useSelector` would bring a second build of its library into the first download.
 */
export const useStore = <Value>(pick: (state: TypeStore) => Value): Value => useSelector(pick);
