import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { AppPicture } from '@/components/drawings/AppPicture';
import { Colors } from '@/theme/Colors';

import { goHome } from './goHome';
import { HeaderBack } from './HeaderBack';
import { HeaderTitle } from './HeaderTitle';

/** The part of a screen's `navigation` that header buttons use. */
export type HeaderNavigation = {
  canGoBack(): boolean;
  goBack(): void;
  navigate(name: string): void;
};

type TitleParams = { title?: string; headerTitleColor?: string };

export const HeaderStyle = { backgroundColor: Colors.dodgerBlue } as const;

/** The arrow of the back button. */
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

/** The blue header with another title than the route's `title` parameter. */
export const blueTitle = (title: string): NativeStackNavigationOptions => BlueHeader({ params: { title } });

export function BackButton(
  navigation: HeaderNavigation,
  tintColor: string = Colors.white,
  leadsHome = false,
  closeDidi = false,
): NativeStackNavigationOptions {
  const leave = () => {
    if (leadsHome) goHome();
    else if (navigation.canGoBack()) navigation.goBack();
  };
  return {
    headerLeft: () => (
      <HeaderBack tintColor={tintColor} picture={closeDidi ? 'close' : 'back_didi'} onPress={leave} />
    ),
  };
}

export type StackScreenArgs = { route: { params?: object | undefined }; navigation: HeaderNavigation };

/** The usual header of a feature's screen: blue, with a back button and the route's `title` parameter. */
export const blueScreen = ({ route, navigation }: StackScreenArgs): NativeStackNavigationOptions => ({
  ...BlueHeader(route),
  ...BackButton(navigation),
});
