import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { Pressable } from '@/components/buttons/Pressable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';

import { HeaderBack } from './HeaderBack';
import { HeaderTitle } from './HeaderTitle';
import ScreenNames from './ScreenNames';

/** What the builders read of a route. The navigation library keeps the state of a nested navigator in `state`. */
export type HeaderRoute = {
  key?: string;
  name: string;
  params?: object | undefined;
  state?: { index?: number; routes: readonly HeaderRoute[] } | undefined;
};

/** What the back button needs of a screen's navigation. */
export type HeaderNavigation = {
  canGoBack(): boolean;
  goBack(): void;
  navigate(name: string): void;
};

type TitleParams = { title?: string; headerTitleColor?: string };

export const HeaderStyle = { backgroundColor: Colors.dodgerBlue } as const;

/** The app's own arrow back. */
export function BackImage(tintColor?: string) {
  return <AppPicture name="back_didi" size={24} tintColor={tintColor} />;
}

/** The blue header, titled by the route's `title` parameter. */
export function BlueHeader(route: { params?: object | undefined }): NativeStackNavigationOptions {
  const { title, headerTitleColor = Colors.white } = (route.params ?? {}) as TitleParams;
  return {
    headerStyle: HeaderStyle,
    headerTintColor: Colors.white,
    headerTitle: () => <HeaderTitle color={headerTitleColor} text={title} />,
  };
}

export function BackButton(
  navigation: HeaderNavigation,
  tintColor: string = Colors.white,
  goHome = false,
  closeDidi = false,
): NativeStackNavigationOptions {
  const leave = () => {
    if (goHome) navigation.navigate(ScreenNames.HomeStack);
    else if (navigation.canGoBack()) navigation.goBack();
  };
  return {
    headerLeft: () => (
      <HeaderBack tintColor={tintColor} picture={closeDidi ? 'close' : 'back_didi'} onPress={leave} />
    ),
  };
}

export function FilterButtom(): NativeStackNavigationOptions {
  return {
    headerRight: () => (
      <Pressable accessibilityRole="button" accessibilityLabel={getText('filters.filter')} hitSlop={12}>
        <AppPicture name="filter" size={24} tintColor={Colors.white} />
      </Pressable>
    ),
  };
}

/** The screen that a navigator was asked to open. Until it stands, only its caller has told which. */
function askedFor({ params }: HeaderRoute): HeaderRoute | undefined {
  const { screen, params: given } = (params ?? {}) as { screen?: string; params?: object };
  return screen ? { name: screen, params: given } : undefined;
}

/** The focused child of a route that holds a navigator, else the route itself. */
export function getRoute(route: HeaderRoute): HeaderRoute {
  return route.state?.routes[route.state.index ?? 0] ?? askedFor(route) ?? route;
}

/** The screen that the generic stack was opened with. */
export const firstScreen = (genericStack: HeaderRoute): HeaderRoute =>
  genericStack.state?.routes[0] ?? askedFor(genericStack) ?? { name: '' };

/** The root's header follows the first screen, not the one pushed above it. */
const decidingRoute = (genericStack: HeaderRoute): HeaderRoute => getRoute(firstScreen(genericStack));

const ROOT_HEADER_SCREENS = new Set<string>([
  ScreenNames.TransferStack.TransfersHomeScreen.screen,
  ScreenNames.ExtractionStack.CopyAccountData.screen,
  ScreenNames.ExtractionStack.AtmsMap.screen,
  ScreenNames.WOCStack.root.screen,
  ScreenNames.WOCStack.WOCMapsScreen.screen,
  ScreenNames.WOCStack.WOCReceiptScreen.screen,
  ScreenNames.FixedTermsStack.FixedTermsPendingsScreen.screen,
  ScreenNames.PaymentStack.PaymentsScreen.screen,
  ScreenNames.StatementsStack.root.screen,
  ScreenNames.CoinsTransactionStack.root.screen,
  ScreenNames.LegalStack.LegalScreen,
  ScreenNames.ReceiptsStack.root.screen,
  ScreenNames.ReceiptsStack.FixedTermsReceipts,
  ScreenNames.ReceiptsStack.PaymentsReceipts,
  ScreenNames.ReceiptsStack.ExchangeReceipts,
  ScreenNames.ReceiptsStack.TransfersReceipts,
  ScreenNames.ReceiptsStack.CryptoReceiptsScreen,
  ScreenNames.ReceiptsStack.ModoReceiptsScreen,
  ScreenNames.ReceiptsStack.QRReceipts,
  ScreenNames.ContactStack.ContactUs.screen,
  ScreenNames.MoreInformationStack.SecurityAndPrivacyScreen.screen,
  ScreenNames.ChargePhoneStack.ChargePhoneMainScreen.screen,
  ScreenNames.ExtractionStack.root.screen,
  ScreenNames.SubeStack.SubeScreen,
]);

/**
 * True when the root draws its blue header above the generic stack. `SessionStore.hideHeader` counts for one
 * decision, so ask once per navigation state, never once per drawing.
 */
export function hideHeaderShown(genericStack: HeaderRoute): boolean {
  const { name } = decidingRoute(genericStack);
  if (name !== ScreenNames.CoinsTransactionStack.root.screen) return ROOT_HEADER_SCREENS.has(name);
  const { hideHeader = true } = SessionStore;
  SessionStore.hideHeader = undefined;
  return hideHeader;
}

/** A page above the first that draws its header itself, or wants none, as a confirmation or the end of an operation. */
export function frontHasOwnHeader({ state }: HeaderRoute): boolean {
  const front = state?.routes[state.index ?? state.routes.length - 1];
  return front !== undefined && !ROOT_HEADER_SCREENS.has(getRoute(front).name);
}

export function getTitle(genericStack: HeaderRoute): string {
  const { title } = (decidingRoute(genericStack).params ?? {}) as TitleParams;
  return title ?? '';
}

export function getHeaderRight(genericStack: HeaderRoute): NativeStackNavigationOptions['headerRight'] {
  const { headerRight } = (decidingRoute(genericStack).params ?? {}) as NativeStackNavigationOptions;
  return headerRight;
}

type CustomHeader = (route: HeaderRoute, navigation: HeaderNavigation) => NativeStackNavigationOptions;

export function getCustomHeader(
  route: HeaderRoute,
  navigation: HeaderNavigation,
): NativeStackNavigationOptions {
  const { customHeader } = (decidingRoute(route).params ?? {}) as { customHeader?: CustomHeader };
  return customHeader ? customHeader(route, navigation) : {};
}

export type StackScreenArgs = { route: { params?: object | undefined }; navigation: HeaderNavigation };

/** The usual header of a feature's screen: blue, titled by the route, with the arrow back. */
export const blueScreen = ({ route, navigation }: StackScreenArgs): NativeStackNavigationOptions => ({
  ...BlueHeader(route),
  ...BackButton(navigation),
});
