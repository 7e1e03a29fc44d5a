import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { createSearchHeader } from './HeaderKit';
import { BackButton, type HeaderNavigation } from './HeaderOptions';

type Searched = {
  navigation: HeaderNavigation & { setParams(params: { searchText: string }): void };
  route: { params?: object | undefined };
};

/** A blue header that searches: the screen finds the text as `searchText` among its parameters. */
export function searchScreen({ navigation, route }: Searched, title: string): NativeStackNavigationOptions {
  const onSearchTextChange = (searchText: string) => navigation.setParams({ searchText });
  return {
    ...createSearchHeader({ params: { ...route.params, onSearchTextChange } }, navigation, title),
    ...BackButton(navigation),
  };
}
