import { orderEnded } from '@/utils/bankNews';

/** Makes a mocked call count as an order that has left the phone, as `HttpClient` does with real ones. */
export const likeOrder =
  <Arguments extends unknown[], Answer>(call: (...args: Arguments) => Promise<Answer>) =>
  (...args: Arguments): Promise<Answer> =>
    call(...args).finally(() => orderEnded({ isUnsure: false }));
