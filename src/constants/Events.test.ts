import { type AnalyticsEvent, Events } from './Events';

type Group = Record<string, AnalyticsEvent>;
const isEvent = (entry: AnalyticsEvent | Group): entry is AnalyticsEvent => 'analyticsName' in entry;
const entries = Object.entries<AnalyticsEvent | Group>(Events);
const rows = entries.flatMap(([key, entry]) =>
  isEvent(entry) ? [[key, entry] as const] : Object.entries(entry),
);

test('no two events share a key or a token, and every name fits the services', () => {
  const tokens = rows.map(([, { attributionToken }]) => attributionToken).filter(Boolean);
  expect(new Set(rows.map(([key]) => key)).size).toBe(rows.length);
  expect(new Set(tokens).size).toBe(tokens.length);
  expect(rows.filter(([, { analyticsName }]) => !/^[A-ZÓ\d_]{1,37}x?$/.test(analyticsName))).toEqual([]);
});

test.each([
  [Events.LOGIN, ['LOGIN', 'LOGIN', 'LOGIN']],
  [
    Events.LOGIN_FAIL_INTERNET,
    ['LOGIN_FAIL_INTERNET', 'LOGIN_FAIL_INTERNET', expect.stringMatching(/^[a-z\d]{6}$/)],
  ],
  [Events.ACCION_PENAL_GOL, ['ACCION_PENAL_GOL', 'ACCION_PENAL_GOL', undefined]],
  [Events.MEP.SELL_ALLIN_MEP, ['SELL_ALLIN_MEPx', 'SELL_ALLIN_MEP', expect.any(String)]],
  [
    Events.HOME_MAIN_BUTTONS.CLICK_BOTONERA_DOLAR_MEP_CUENTA_USD,
    ['CLICK_CA_DOLAR_MEP', 'CLICK_CA_DOLAR_MEP', expect.any(String)],
  ],
])('an event goes to each service under the name it knows', (event, names) => {
  expect([event.analyticsName, event.engagementName, event.attributionToken]).toEqual(names);
});
