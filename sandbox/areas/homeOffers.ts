import type { BannerEntry } from '../../src/services/UserPhoneService.types.ts';
import { area } from '../frame/area.ts';
import { addDays } from '../frame/calendar.ts';

/** Banners that some customers see on the home: a partner's card, and tickets for a show. */
export const homeOffers = area({
  routes: {
    'GET api/v1/banner': ({ bank, customer }): BannerEntry[] => [
      {
        source: 'SIGLO_XXI',
        type: 'PARTNER',
        visible: customer.username === 'oferta',
        expirationDate: addDays(bank.clock.today(), 60),
      },
    ],

    'GET api/v1/group-one/check-ticket-available': (call) => {
      const today = call.bank.clock.today();
      return {
        ticketAvailable: call.customer.username === 'amigo',
        ticketPaid: call.customer.username === 'mejora',
        numberOfTickets: 2,
        paymentAmount: 96_000,
        paymentUrl: 'https://entradas.example/reserva',
        groupOneEvent: {
          eventTitle: 'Los Faroles',
          dateEvent: `${addDays(today, 45)}T21:00:00`,
          ticketExpirationDate: addDays(today, 10),
        },
      };
    },
  },
});
