import { act, renderHook } from '@testing-library/react-native';

import { useTypedDestination } from './useTypedDestination';

const CBU = '9980001130698765433051';

test.each([
  [CBU.slice(1), 'CBU inválido'],
  [`${CBU}0`, 'CBU inválido'],
  [`${CBU.slice(0, 8)} ${CBU.slice(8)}`, 'CBU inválido'],
  ['club', 'Alias inválido'],
  ['Mi alias es club.norte', 'Alias inválido'],
  ['club.norte', ''],
  [CBU, ''],
])('the destination "%s" has the error "%s" once it is pasted, or typed and sent', async (text, error) => {
  const { result } = await renderHook(useTypedDestination);
  await act(async () => result.current.paste(text));
  expect(result.current.error).toBe(error);
  await act(async () => result.current.type(''));
  await act(async () => result.current.type(text));
  await act(async () => void result.current.check());
  expect(result.current.error).toBe(error);
});
