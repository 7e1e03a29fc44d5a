import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { createSearchHeader } from './HeaderKit';
import { BackButton, type HeaderNavigation } from './HeaderOptions';

type Searched = {
  navigation: HeaderNavigation & { setParams(params: { searchText: string }): void };
  route: { params?: object | undefined };
};

/** Makes a blue header with a search field. The screen gets the typed text as its `searchText` parameter. */
export function searchScreen({ navigation, route }: Searched, title: string): NativeStackNavigationOptions {
  const onSearchTextChange = (searchText: string) => navigation.setParams({ searchText });
  return {
    ...createSearchHeader({ params: { ...route.params, onSearchTextChange } }, navigation, title),
    ...BackButton(navigation),
  };
}
