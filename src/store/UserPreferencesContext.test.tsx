import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { use } from 'react';

import SessionStore from './SessionStore';
import { UserPreferencesContext, UserPreferencesContextProvider } from './UserPreferencesContext';

const ana = [{ documentNumber: '30111222' }];
const beto = [{ documentNumber: '28999888' }];

beforeEach(async () => {
  await AsyncStorage.clear();
  SessionStore.user.username = 'ana';
});

async function start() {
  const { result } = await renderHook(() => use(UserPreferencesContext), {
    wrapper: UserPreferencesContextProvider,
  });
  return result;
}

test('hidden amounts are remembered', async () => {
  const preferences = await start();
  expect(preferences.current.isVisible).toBe(true);
  await act(() => preferences.current.toggleVisibility());
  expect([preferences.current.isVisible, await AsyncStorage.getItem('IsAmountVisible')]).toEqual([
    false,
    'false',
  ]);
  expect((await start()).current.isVisible).toBe(false);
});

test('two quick toggles end where they began, on the screen and on the phone', async () => {
  const preferences = await start();
  const { toggleVisibility } = preferences.current;
  await act(() => Promise.all([toggleVisibility(), toggleVisibility()]));
  expect([preferences.current.isVisible, await AsyncStorage.getItem('IsAmountVisible')]).toEqual([
    true,
    'true',
  ]);
});

test('a toggle that cannot be stored shows the old value', async () => {
  const preferences = await start();
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  await act(() => preferences.current.toggleVisibility());
  expect(preferences.current.isVisible).toBe(true);
});

test('each customer has favourites of their own, and leaving the editor brings back the stored ones', async () => {
  const preferences = await start();
  await act(() => preferences.current.getFavouriteContacts());
  expect(await AsyncStorage.getItem('ana-FavouriteContacts')).toBe('[]');

  await act(() => preferences.current.syncFavouriteContacts(ana));
  await act(() => preferences.current.setFavouriteContacts(beto));
  expect(preferences.current.favouriteContacts).toEqual(beto);
  expect(preferences.current.storedFavouriteContacts).toEqual(ana);
  await act(() => preferences.current.restoreFavouriteContacts());
  expect(preferences.current.favouriteContacts).toEqual(ana);

  SessionStore.user.username = 'beto';
  await act(() => preferences.current.getFavouriteContacts());
  expect(preferences.current.favouriteContacts).toEqual([]);
});

test.each(['[{', '{}'])('unreadable favourites (%s) are an error and stay stored', async (stored) => {
  await AsyncStorage.setItem('ana-FavouriteContacts', stored);
  const preferences = await start();
  await act(() => preferences.current.getFavouriteContacts());
  expect(preferences.current.favouriteContacts).toEqual([]);
  expect(preferences.current.errorFavouriteContacts).toBe(true);
  expect(await AsyncStorage.getItem('ana-FavouriteContacts')).toBe(stored);
});

test('an old entry without a document number takes no place among the favourites', async () => {
  await AsyncStorage.setItem('ana-FavouriteContacts', JSON.stringify([{}, { documentNumber: null }, ...ana]));
  const preferences = await start();
  await act(() => preferences.current.getFavouriteContacts());
  expect(preferences.current.favouriteContacts).toEqual(ana);
});
