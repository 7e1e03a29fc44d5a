import { useNavigationState } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { PagerPage } from '@/components/lists/PagerPage';

type Props = { route: { key: string }; children: ReactElement };

/** The page of a tab. Tabs that aren't shown stay mounted, but can't get the keyboard's focus. */
export function HomeTabPage({ route, children }: Props) {
  const current = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);
  return (
    <PagerPage current={current} style={styles.fill}>
      {children}
    </PagerPage>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
