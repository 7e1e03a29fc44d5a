import { act, renderHook } from '@testing-library/react-native';

import { type PageService, usePages } from './usePages';

type Reply = {
  page: number;
  about: string;
  answer: (rows: string[]) => Promise<void>;
  fail: () => Promise<void>;
};

/** A list of two rows a page, whose replies come when the test says so. */
async function open(about = 'pesos') {
  const asked: Reply[] = [];
  const serviceOf =
    (question: string): PageService<string> =>
    (page) =>
      new Promise((resolve, reject) => {
        asked.push({
          page,
          about: question,
          answer: (rows) => act(async () => resolve(rows)),
          fail: () => act(async () => reject(new Error('down'))),
        });
      });
  const { result, rerender } = await renderHook(
    (question: string) => usePages(serviceOf(question), 2, question),
    { initialProps: about },
  );
  const last = () => asked.at(-1) as Reply;
  return { asked, last, list: () => result.current, ask: (question: string) => rerender(question) };
}

test('pages come one at a time until a short one', async () => {
  const { asked, last, list } = await open();
  await act(async () => list().askNext());
  expect(asked).toHaveLength(1);
  await last().answer(['a', 'b']);
  await act(async () => list().askNext());
  await last().answer(['c']);
  await act(async () => list().askNext());
  expect(list().rows).toEqual(['a', 'b', 'c']);
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
});

test('a page for an older question never lands, whichever reply comes first', async () => {
  const { asked, last, list, ask } = await open('pesos');
  await last().answer(['p1', 'p2']);
  await act(async () => list().askNext());
  await ask('dollars');
  expect(list()).toMatchObject({ rows: [], fetching: true });
  const [, late] = asked;
  await late?.answer(['p3', 'p4']);
  expect(list().rows).toEqual([]);
  await last().answer(['d1']);
  expect(list()).toMatchObject({ rows: ['d1'], complete: true });
  expect(last()).toMatchObject({ about: 'dollars', page: 1 });
});

test('a page that fails keeps the rows, is not asked again by itself, and comes when asked for', async () => {
  const { asked, last, list } = await open();
  await last().answer(['a', 'b']);
  await act(async () => list().askNext());
  await last().fail();
  expect(list()).toMatchObject({ rows: ['a', 'b'], failed: true, fetching: false });
  await act(async () => list().askNext());
  expect(asked).toHaveLength(2);
  await act(async () => list().retry());
  expect(last().page).toBe(2);
  await last().answer(['c']);
  expect(list().rows).toEqual(['a', 'b', 'c']);
});
