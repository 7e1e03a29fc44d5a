import { useSyncExternalStore } from 'react';

import { isInBackground, onAppState } from '@/platform/appState';

/** Whether the app is in the foreground. */
export const useIsInFront = (): boolean => useSyncExternalStore(onAppState, () => !isInBackground());
