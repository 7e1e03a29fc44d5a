import { NavigationContext } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';

import { noop } from '@/utils/noop';

/** A page that the customer leaves open and comes back to. */
export function page() {
  let isSeen = true;
  let look = noop;
  const navigation = {
    isFocused: () => isSeen,
    addListener(_: string, onChange: () => void) {
      look = onChange;
      return noop;
    },
  } as never;
  return {
    wrapper: ({ children }: { children: ReactNode }) =>
      createElement(NavigationContext.Provider, { value: navigation }, children),
    async see(sees: boolean) {
      isSeen = sees;
      await act(async () => look());
    },
  };
}
