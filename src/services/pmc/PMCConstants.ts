import { CONSUMER_ID } from '@/constants/config';

/** What the payment network wants to read in every request. */
export const PMCConstants = {
  CONSUMER_ID,
  ORIGIN: '1',
  TERMINAL: 'LUMOMB',
  CHANNEL: 'M',
  /** The network requires an IP address. The phone's real one stays private. */
  IP_ADDRESS: '127.0.0.1',
  /** The same in all requests until the app starts again. */
  TIMESTAMP: Date.now(),
  /** The minimum length of a text to search companies by. */
  MINSIZETOFILTER: 3,
  ADD_SERVICE: 'A',
  REMOVE_SERVICE: 'B',
} as const;
