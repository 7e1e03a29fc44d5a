import { NavigationProvider, useTheme } from '@react-navigation/native';
import type { NativeStackHeaderProps, NativeStackView } from '@react-navigation/native-stack';
import { type ComponentProps, createContext, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';

/** The `back` of the page that contains this stack. With it, a nested stack's first page has a back button, too. */
const Behind = createContext<NativeStackHeaderProps['back']>(undefined);
const somePage = { title: undefined, href: undefined };

/**
 * The browser's view of a stack, which shows only the top page. The library's own view would also load its headers,
 * buttons and lists: a fifth of the code that the first screen needs.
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
  /** Above the page, so that the header's shadow is visible. */
  header: { zIndex: 1 },
});
