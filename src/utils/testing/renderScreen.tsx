import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { startStore } from '@/store/startStore';
import { storeHolder } from '@/store/storeHolder';
import { UserPreferencesContextProvider } from '@/store/UserPreferencesContext';
import { noop } from '@/utils/noop';

const mockNavigation = () => ({
  navigate: jest.fn(),
  push: jest.fn(),
  replace: jest.fn(),
  reset: jest.fn(),
  dispatch: jest.fn(),
  pop: jest.fn(),
  popTo: jest.fn(),
  popToTop: jest.fn(),
  goBack: jest.fn(),
  canGoBack: jest.fn(() => true),
  isFocused: jest.fn(() => true),
  setParams: jest.fn(),
  setOptions: jest.fn(),
  addListener: jest.fn(() => noop),
  getParent: jest.fn(),
  getState: jest.fn(() => ({ index: 0, routes: [] })),
});

// biome-ignore lint/suspicious/noExplicitAny: any screen, whatever its stack
type AnyScreen = ComponentType<any>;

/**
 * Renders a screen as its stack would and returns the mocked navigation, to check where the screen leads. Fill the
 * store before: `startStore()`, then the actions.
 */
export async function renderScreen(Screen: AnyScreen, params?: object) {
  const { current: store } = storeHolder.current ? storeHolder : startStore();
  const navigation = mockNavigation();
  const route = { key: 'screen', name: Screen.displayName ?? Screen.name, params };

  const wrapper = ({ children }: { children: ReactNode }) => (
    <SafeAreaProvider>
      <Provider store={store as NonNullable<typeof store>}>
        <UserPreferencesContextProvider>
          <NavigationContext
            value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}
          >
            <NavigationRouteContext value={route}>{children}</NavigationRouteContext>
          </NavigationContext>
        </UserPreferencesContextProvider>
      </Provider>
    </SafeAreaProvider>
  );
  await render(<Screen navigation={navigation} route={route} />, { wrapper });
  return navigation;
}
