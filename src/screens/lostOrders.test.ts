import { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import { CALLED_OFF, LOST_ANSWER } from '@/services/carefulSender';
import { httpInstance } from '@/services/http/httpInstance';
import type { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';
import { ARRIVAL_MS } from '@/utils/bankNews';

import { fundSender } from './fci/order/fundSender';
import { purchaseSender, saleSender } from './investments/trade/tradeSender';
import { seriesSender } from './transfers/scheduled/seriesSender';

jest.mock('@/utils/ask', () => ({ ask: async () => false }));
jest.mock('@/platform/network', () => ({ getNetworkState: async () => ({ isConnected: true }) }));
jest.mock('@/platform/device', () => ({}));
jest.mock('@/platform/keychain', () => ({ getItem: async () => null }));

const purchase = { tokenValidate: null, debitAmount: 50_000, rate: 1250, term: 'SPOT' } as const;
const sale = { secondFactor: null, dollars: 20, pesos: 25_000, rate: 1250 };
const series = { amount: 1000, ejecutionDate: '2026-04-01', programmableType: 'MONTH' } as const;
const toPaula = {
  beneficiary: { cbu: '2850590940090418135201' },
  reason: {},
  account: {},
  tokenValidate: null,
};
const fund = { fciSpecie: '14296', amount: 2000 };

test.each<[string, () => () => Promise<unknown>, object, object?]>([
  [
    'a purchase of dollars with an unknown bond',
    () => purchaseSender().bind(undefined, purchase),
    { instrument: 'GD30', flow: 'DEBIT', amount: 50_000 },
  ],
  [
    'a purchase of dollars that is listed in dollars',
    () => purchaseSender().bind(undefined, purchase),
    { instrument: 'AL30', flow: 'SYNTHETIC', amount: 40 },
  ],
  [
    'a sale of dollars at another price',
    () => saleSender().bind(undefined, sale),
    { instrument: 'AY24', flow: 'DEBIT', amount: 24_900 },
  ],
  [
    'a series of transfers to an alias',
    () => seriesSender().bind(undefined, { ...series, ...toPaula } as never),
    { ...series, destinationCBU: 'paula.ferreyra' },
  ],
  [
    'a failed order for a fund, beside an equal one of that day,',
    () => fundSender('subscription').bind(undefined, fund as never),
    { ...fund, type: 'SUBSCRIPTION', operation: { status: 'FAILED' } },
    { ...fund, type: 'SUBSCRIPTION', operation: { status: 'OK' } },
  ],
])(
  'after a lost answer, %s is neither told as done nor repeated without a question',
  async (_, open, entry, earlier = {}) => {
    jest.useFakeTimers();
    SessionStore.user.token = 'live';
    SessionStore.user.dni += '1'; // each order has its own customer, who isn't asked about the others
    const listed: object[] = [{ id: 1, groupProgramed: 1, ...earlier }];
    let sent = 0;
    httpInstance.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
      const isList = /history|operations/.test(config.url ?? '');
      if (!isList) {
        sent += 1;
        listed.unshift({ id: 2, groupProgramed: 2, ...entry });
        throw new AxiosError('', 'ERR_NETWORK', config);
      }
      const body = /mep|fci/.test(config.url ?? '') ? { results: listed } : listed;
      return { data: JSON.stringify(body), status: 200, statusText: '', headers: {}, config };
    };
    const send = open();
    async function press() {
      const told = send().catch(({ code }: ServiceError) => code);
      await jest.advanceTimersByTimeAsync(2 * ARRIVAL_MS);
      return told;
    }
    expect(await press()).toBe(LOST_ANSWER);
    expect(await press()).toBe(CALLED_OFF);
    expect(sent).toBe(1);
    jest.useRealTimers();
  },
);
