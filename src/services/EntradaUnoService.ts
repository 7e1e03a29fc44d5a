import { LUMONET_URL } from '@/constants/config';

import type { TicketAvailability } from './EntradaUnoService.types';
import { HttpClient } from './http/HttpClient';

/** Event tickets of the bank's partner. */
export const EntradaUnoService = {
  checkTicketAvailability: (): Promise<TicketAvailability> =>
    HttpClient.get(`${LUMONET_URL}api/v1/group-one/check-ticket-available`).record({
      groupOneEvent: { eventTitle: '' },
    }),
};
