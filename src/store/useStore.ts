import { useSelector } from 'react-redux';

import type { TypeStore } from './TypeStore';

/** One value of the store; the caller draws again only when it changes. Pick a field, never a new object. */
export const useStore = <Value>(pick: (state: TypeStore) => Value): Value => useSelector(pick);
