import { CommonActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { navigationParams } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { noop } from '@/utils/noop';

type Redirect = { redirectTo?: string; stack?: string } | null;

/** Follows, once, what was noted on this phone for who comes here. */
export function useStoredRedirect(): void {
  const { dispatch } = useNavigation();
  const follow = useEffectEvent(async () => {
    const redirect: Redirect = JSON.parse((await storage.getItem(navigationParams)) ?? 'null');
    const { redirectTo, stack } = redirect ?? {};
    if (redirectTo !== 'MarketplaceScreen') return;
    await storage.removeItem(navigationParams);
    if (stack) dispatch(CommonActions.navigate(stack));
  });
  useEffect(() => void follow().catch(noop), []);
}
