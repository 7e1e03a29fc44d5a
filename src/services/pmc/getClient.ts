import SessionStore from '@/store/SessionStore';

import type { PMCClient } from '../PMCService.types';
import { PMCConstants } from './PMCConstants';

/** Identifies the logged-in customer to the payment network. */
export const getClient = (): PMCClient => ({
  consumer_id: PMCConstants.CONSUMER_ID,
  channel: PMCConstants.CHANNEL,
  document_number: SessionStore.user.dni,
  document_type: SessionStore.user.dniType,
  ip_address: PMCConstants.IP_ADDRESS,
  origin: PMCConstants.ORIGIN,
  terminal: PMCConstants.TERMINAL,
  timestamp: PMCConstants.TIMESTAMP,
});
