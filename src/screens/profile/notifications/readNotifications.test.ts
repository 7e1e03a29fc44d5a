import { readNotifications } from './readNotifications';

const message = (id: string, url?: object) => ({
  id,
  isRead: false,
  msg: {
    content: [{ title: { text: 'Hola' }, message: { text: 'Chau' }, action: { url: { android: url } } }],
  },
});

test('a message that can’t be read hides none of the others, and its link is found in either place', () => {
  const inbox = [
    '{"id": "cut off',
    'null',
    { ...message('empty'), msg: { content: [] } },
    { id: 'odd' },
    message('plain'),
    message('link', { replacements: '/cripto', defaultValuesSet: { replacements: '/fci' } }),
    message('default', { replacements: '', defaultValuesSet: { replacements: '/fci' } }),
  ];
  const texts = inbox.map((entry) => (typeof entry === 'string' ? entry : JSON.stringify(entry)));
  expect(readNotifications(texts).map(({ id, link }) => [id, link])).toEqual([
    ['plain', undefined],
    ['link', '/cripto'],
    ['default', '/fci'],
  ]);
});
