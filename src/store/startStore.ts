import { combineReducers, legacy_createStore } from 'redux';

import { appReducer } from './appSlice';
import { shortcutsReducer } from './shortcutsSlice';
import { storeHolder } from './storeHolder';

export const rootReducer = combineReducers({
  app: appReducer,
  shortcuts: shortcutsReducer,
});

/** Creates the store. Called once, before the first render. */
export function startStore(): typeof storeHolder {
  storeHolder.current = legacy_createStore(rootReducer) as NonNullable<typeof storeHolder.current>;
  return storeHolder;
}
