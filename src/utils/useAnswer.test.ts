import { act, renderHook } from '@testing-library/react-native';

import { useAnswer } from './useAnswer';

type Asked = { about: string; version?: number };

async function open(first: Asked) {
  const replies: { resolve: (answer: string) => void; reject: (error: Error) => void }[] = [];
  const onFailure = jest.fn();
  const ask = () => new Promise<string>((resolve, reject) => replies.push({ resolve, reject }));
  const { result, rerender, unmount } = await renderHook(
    (asked: Asked) => useAnswer({ ...asked, ask, onFailure }),
    { initialProps: first },
  );
  return {
    onFailure,
    unmount,
    now: () => [result.current.answer, result.current.loading],
    change: (asked: Asked) => rerender(asked),
    answer: (index: number, text: string) => act(async () => replies[index]?.resolve(text)),
    fail: (index: number) => act(async () => replies[index]?.reject(new Error('down'))),
  };
}

test('only the answer to the present question shows', async () => {
  const { now, change, answer } = await open({ about: 'March' });
  await change({ about: 'February' });
  await answer(0, 'of March');
  expect(now()).toEqual([undefined, true]);
  await answer(1, 'of February');
  expect(now()).toEqual(['of February', false]);
  await change({ about: 'January' });
  expect(now()).toEqual([undefined, true]);
});

test('the same question asked anew keeps its answer until the next one, also when that fails', async () => {
  const { now, change, answer, fail, onFailure } = await open({ about: 'pesos', version: 1 });
  await answer(0, 'first');
  await change({ about: 'pesos', version: 2 });
  expect(now()).toEqual(['first', true]);
  await fail(1);
  expect(now()).toEqual(['first', false]);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('a failure after the owner has gone says nothing', async () => {
  const { unmount, fail, onFailure } = await open({ about: 'pesos' });
  await unmount();
  await fail(0);
  expect(onFailure).not.toHaveBeenCalled();
});
