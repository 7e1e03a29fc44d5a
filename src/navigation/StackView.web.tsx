import { NavigationProvider, useTheme } from '@react-navigation/native';
import type { NativeStackHeaderProps, NativeStackView } from '@react-navigation/native-stack';
import { type ComponentProps, createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

/** What lies behind the page that holds a stack. */
const Behind = createContext<NativeStackHeaderProps['back']>(undefined);
const somePage = { title: undefined, href: undefined };

/**
 * Pages on top of each other, of which a browser shows the last. The library's own view would bring its headers and
 * buttons along, and with them all lists: a fifth of what the first screen loads.
 */
export function StackView({ state, descriptors }: ComponentProps<typeof NativeStackView>) {
  const behind = useContext(Behind);
  return (
    <View style={styles.fill}>
      {state.routes.map(({ key }, index) => {
        const page = descriptors[key];
        if (!page) return null;
        const { render, ...header } = page;
        return (
          <Page key={key} {...header} back={index > 0 ? somePage : behind} isShown={index === state.index}>
            {render()}
          </Page>
        );
      })}
    </View>
  );
}

type PageProps = NativeStackHeaderProps & { isShown: boolean; children: ReactNode };

function Page({ options, route, navigation, back, isShown, children }: PageProps) {
  const { colors } = useTheme();
  return (
    <View
      aria-hidden={!isShown}
      style={[styles.page, { backgroundColor: colors.background }, !isShown && styles.hidden]}
    >
      {options.headerShown === false ? null : (
        <NavigationProvider route={route} navigation={navigation}>
          <View style={styles.header}>{options.header?.({ options, route, navigation, back })}</View>
        </NavigationProvider>
      )}
      <View style={styles.fill}>
        <Behind value={back}>{children}</Behind>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: StyleSheet.absoluteFill,
  hidden: { display: 'none' },
  /** Its shadow falls on the page. */
  header: { zIndex: 1 },
});
