import { CommonActions, useNavigation } from '@react-navigation/native';

import { navigationParams } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';

type Redirect = { redirectTo?: string; stack?: string } | null;

/** Opens the stack that this phone has stored for the next visit to the marketplace, if any, and deletes the entry. */
export function useStoredRedirect(): void {
  const { dispatch } = useNavigation();
  useAnswer({
    ask: async (): Promise<Redirect> => JSON.parse((await storage.getItem(navigationParams)) ?? 'null'),
    onFirst(redirect) {
      const { redirectTo, stack } = redirect ?? {};
      if (redirectTo !== 'MarketplaceScreen') return;
      void storage.removeItem(navigationParams).catch(noop);
      if (stack) dispatch(CommonActions.navigate(stack));
    },
  });
}
