import { act, renderHook } from '@testing-library/react-native';

import { ContactsService } from '@/services/ContactsService';
import type { TransferContact } from '@/services/ContactsService.types';
import { noteReturn, orderEnded } from '@/utils/bankNews';
import { PATIENCE_MS } from '@/utils/inTime';

import { useContacts } from './useContacts';

const [ana, beto] = ['ANA', 'BETO'].map((fullName) => ({ fullName }) as TransferContact);

test('contacts load once for all pages, and stale ones never show after an order', async () => {
  const list = jest.spyOn(ContactsService, 'get').mockResolvedValue([ana, beto] as TransferContact[]);
  const { result } = await renderHook(() => useContacts([ana] as TransferContact[]));
  const names = () => result.current.contacts.map(({ fullName }) => fullName);
  expect(names()).toEqual(['ANA', 'BETO']);
  await renderHook(() => useContacts());
  expect(list).toHaveBeenCalledTimes(1); // one answer for all pages

  const { contacts } = result.current;
  list.mockResolvedValue([{ ...ana }, { ...beto }] as TransferContact[]);
  await act(async () => noteReturn());
  expect(list).toHaveBeenCalledTimes(2);
  expect(result.current.contacts).toBe(contacts); // another array would end a search

  list.mockRejectedValueOnce(new Error('down'));
  await act(async () => orderEnded({ isUnsure: false }));
  expect(names()).toEqual([]);
  list.mockResolvedValue([beto] as TransferContact[]);
  await act(async () => result.current.retry?.());
  expect(names()).toEqual(['BETO']);
});

test('a page waits a few seconds for contacts, but one that shows some keeps them however long a refresh takes', async () => {
  jest.useFakeTimers();
  const list = jest.spyOn(ContactsService, 'get').mockResolvedValue([ana] as TransferContact[]);
  const { result: shown } = await renderHook(() => useContacts());
  const { contacts } = shown.current;
  expect(contacts).toHaveLength(1);
  list.mockReturnValue(new Promise(() => undefined));
  await act(async () => orderEnded({ isUnsure: false }));
  const { result: empty } = await renderHook(() => useContacts());
  expect(empty.current.loading).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(PATIENCE_MS));
  expect(empty.current).toMatchObject({ loading: false, contacts: [], retry: expect.any(Function) });
  expect(shown.current).toMatchObject({ loading: false, contacts, retry: undefined });
  jest.useRealTimers();
});
