import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import type { PagerPageProps } from './PagerPage';

export function PagerPage({ current, ...view }: PagerPageProps) {
  const host = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    (host.current as unknown as HTMLElement).inert = !current;
  }, [current]);
  return <View ref={host} {...view} />;
}
