import type { ComponentType } from 'react';

import type { TypeStore } from './TypeStore';
import { useStore } from './useStore';

type StoreProp = { store: TypeStore };

/** Passes the whole store to a screen as a prop. New code uses `useStore`, which redraws less often. */
export function connectStore<Props extends StoreProp>(
  Screen: ComponentType<Props>,
): ComponentType<Omit<Props, keyof StoreProp>> {
  return function Connected(props) {
    const store = useStore((state) => state);
    return <Screen {...(props as Props)} store={store} />;
  };
}
