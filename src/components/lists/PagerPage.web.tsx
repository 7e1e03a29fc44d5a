import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { pageFocus } from '@/platform/pageFocus.web';

import type { PagerPageProps } from './PagerPage';

export function PagerPage({ current, ...view }: PagerPageProps) {
  const host = useRef<ComponentRef<typeof View>>(null);
  useLayoutEffect(() => {
    const page = host.current as unknown as HTMLElement;
    const hadFocus = page.contains(document.activeElement);
    page.inert = !current;
    if (!current && hadFocus) queueMicrotask(pageFocus.move); // waits until the new page can take the focus
  }, [current]);
  return <View ref={host} {...view} />;
}
