import { readNotifications } from './readNotifications';

const message = (id: string, url?: object) => ({
  id,
  isRead: false,
  msg: {
    content: [{ title: { text: 'Hola' }, message: { text: 'Chau' }, action: { url: { android: url } } }],
  },
});

test('unreadable messages are skipped, and a message’s link is found in either of two fields', () => {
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
