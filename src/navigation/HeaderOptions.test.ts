import SessionStore from '@/store/SessionStore';

import { frontHasOwnHeader, getTitle, hideHeaderShown } from './HeaderOptions';

const opened = (screen: string) => ({ name: 'GenericStack', params: { screen } });
const holding = (...names: string[]) => ({
  name: 'GenericStack',
  state: { index: names.length - 1, routes: names.map((name) => ({ name, params: { title: name } })) },
});

/** The stack of the contacts, which hasn't told yet what it shows. */
const contacts = (screen: string) => ({
  name: 'GenericStack',
  state: { index: 0, routes: [{ name: 'ContactStack', params: { screen } }] },
});

test.each([
  [opened('StatementsScreen'), true],
  [holding('StatementsScreen', 'ConfirmScreen'), true],
  [opened('NewDoneScreen'), false],
  [holding('ConfirmScreen'), false],
  [contacts('ContactUs'), true],
  [contacts('ContactNumbers'), false],
])('the root draws its header above %j: %s', (route, shown) => {
  expect(hideHeaderShown(route)).toBe(shown);
});

test.each([
  [opened('StatementsScreen'), false],
  [holding('StatementsScreen'), false],
  [holding('StatementsScreen', 'ConfirmScreen'), true],
  [holding('ContactStack', 'ContactUs'), false],
  [contacts('ContactUs'), false],
])('so that no two headers stand one above the other, it gives way for %j: %s', (route, gives) => {
  expect(frontHasOwnHeader(route)).toBe(gives);
});

test('the exchange screen gives way to the confirmation above it once', () => {
  SessionStore.hideHeader = false;
  const exchange = holding('CoinsTransactionsScreen');
  expect([hideHeaderShown(exchange), hideHeaderShown(exchange)]).toEqual([false, true]);
});

test('the title is that of the first screen, from the moment on in which it is opened', () => {
  expect(getTitle(holding('StatementsScreen', 'ConfirmScreen'))).toBe('StatementsScreen');
  const params = { screen: 'StatementsScreen', params: { title: 'Resúmenes' } };
  expect(getTitle({ name: 'GenericStack', params })).toBe('Resúmenes');
});
