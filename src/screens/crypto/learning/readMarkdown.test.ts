import { cryptoLearningNotes } from '@/constants/cryptoLearningNotes';

import { readMarkdown } from './readMarkdown';

test('reads headings, bold and italic words, both at once, and links', () => {
  const text =
    '## Todo\n\n### ¿Y *ahora*?\n\n***Hot***, o **caliente**: [la web](https://a.example/b) y *más*.';
  expect(
    readMarkdown(text).map(({ heading, runs }) => [heading, ...runs.map(({ at, ...run }) => run)]),
  ).toEqual([
    ['large', { text: 'Todo' }],
    ['small', { text: '¿Y ' }, { text: 'ahora', italic: true }, { text: '?' }],
    [
      undefined,
      { text: 'Hot', bold: true, italic: true },
      { text: ', o ' },
      { text: 'caliente', bold: true },
      { text: ': ' },
      { text: 'la web', href: 'https://a.example/b' },
      { text: ' y ' },
      { text: 'más', italic: true },
      { text: '.' },
    ],
  ]);
});

test('no note shows leftover Markdown', () => {
  const shown = cryptoLearningNotes.flatMap(({ content }) =>
    readMarkdown(content).flatMap(({ runs }) => runs.map(({ text }) => text)),
  );
  expect(shown.filter((text) => /[*#[\]]/.test(text))).toEqual([]);
});
