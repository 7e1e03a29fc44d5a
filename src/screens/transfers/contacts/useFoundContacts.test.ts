import { act, renderHook } from '@testing-library/react-native';

import type { TransferContact } from '@/services/ContactsService.types';

import { useFoundContacts } from './useFoundContacts';

test('a search ends when the contacts fail to load, and stays so once they are back', async () => {
  const contacts = [{}] as TransferContact[];
  const { result, rerender } = await renderHook(useFoundContacts, { initialProps: contacts });
  await act(async () => result.current.filterContacts([]));
  expect(result.current).toMatchObject({ found: [], isSearching: true });
  await rerender([]);
  await rerender(contacts);
  expect(result.current).toMatchObject({ found: contacts, isSearching: false });
});
