import { CONSUMER_ID } from '@/constants/config';

/** What the payment network wants to read in every request. */
export const PMCConstants = {
  CONSUMER_ID,
  ORIGIN: '1',
  TERMINAL: 'LUMOMB',
  CHANNEL: 'M',
  /** The network asks for an address; the phone's own is nobody's business. */
  IP_ADDRESS: '127.0.0.1',
  /** One for all requests until the app starts again. */
  TIMESTAMP: Date.now(),
  /** From so many letters on, the search for a company filters. */
  MINSIZETOFILTER: 3,
  ADD_SERVICE: 'A',
  REMOVE_SERVICE: 'B',
} as const;
