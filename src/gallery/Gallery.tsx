import { lazy, Suspense } from 'react';
import { Platform, ScrollView, StyleSheet, Text, View } from 'react-native';

/** One page per part of the kit: `/gallery?section=buttons`. */
const sections = {
  movements: lazy(() => import('./sections/movements')),
  accounts: lazy(() => import('./sections/accounts')),
  cards: lazy(() => import('./sections/cards')),
  drawings: lazy(() => import('./sections/drawings')),
  texts: lazy(() => import('./sections/texts')),
  buttons: lazy(() => import('./sections/buttons')),
  overlays: lazy(() => import('./sections/overlays')),
  progress: lazy(() => import('./sections/progress')),
  layout: lazy(() => import('./sections/layout')),
  inputs: lazy(() => import('./sections/inputs')),
  selection: lazy(() => import('./sections/selection')),
  calendar: lazy(() => import('./sections/calendar')),
  charts: lazy(() => import('./sections/charts')),
  lists: lazy(() => import('./sections/lists')),
  form: lazy(() => import('./sections/form')),
  items: lazy(() => import('./sections/items')),
  modals: lazy(() => import('./sections/modals')),
  security: lazy(() => import('./sections/security')),
  help: lazy(() => import('./sections/help')),
  home: lazy(() => import('./sections/home')),
  promotions: lazy(() => import('./sections/promotions')),
  notices: lazy(() => import('./sections/notices')),
  maps: lazy(() => import('./sections/maps')),
  results: lazy(() => import('./sections/results')),
  cameras: lazy(() => import('./sections/cameras')),
  codes: lazy(() => import('./sections/codes')),
  hiddenFeatures: lazy(() => import('./sections/hiddenFeatures')),
  platform: lazy(() => import('./sections/platform')),
  app: lazy(() => import('./sections/app')),
};

/** All components in all their states, for developers. Releases don't contain this page. */
export function Gallery() {
  const name = Platform.OS === 'web' ? new URLSearchParams(window.location.search).get('section') : null;
  const Section = name && name in sections ? sections[name as keyof typeof sections] : undefined;
  if (Section) {
    return (
      <Suspense>
        <Section />
      </Suspense>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {Object.keys(sections).map((section) => (
        <View key={section} accessibilityRole="link" {...{ href: `?section=${section}` }}>
          <Text style={styles.entry}>{section}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 16 }, entry: { fontSize: 16 } });
