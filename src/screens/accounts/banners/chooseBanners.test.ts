import type { TicketAvailability } from '@/services/EntradaUnoService.types';
import { dayjs } from '@/utils/dayjs';

import { chooseBanners } from './chooseBanners';

const nobody = { offer: null, investorProfile: 'moderate', ticket: null, userBanners: [] };
const student = [{ source: 'SIGLO_XXI', visible: true }];
const offer = { show: true, hasBlackOffer: false, typeRequest: 'NEW_REQUEST' as const };
const ticketUntil = (ticketExpirationDate?: string, available = true): TicketAvailability => ({
  ticketAvailable: available,
  ticketPaid: !available,
  groupOneEvent: { eventTitle: 'Los Faroles', dateEvent: '2030-01-01T21:00:00', ticketExpirationDate },
});
const day = (fromToday: number) => dayjs(new Date()).add(fromToday, 'day').format('YYYY-MM-DD');

test.each([
  ['a customer without any offer', {}, []],
  ['a student who is offered a first card', { offer, userBanners: student }, ['siglo21', 'creditCard']],
  [
    'a student who is offered a better card',
    { offer: { ...offer, typeRequest: 'UPGRADE' as const }, userBanners: student },
    ['creditCard'],
  ],
  ['a student without an offer', { userBanners: student }, []],
  ['an offer that is over', { offer: { ...offer, show: false } }, []],
  ['who has not done the test', { investorProfile: 'no_test' }, ['investorProfile']],
  ['tickets, on their last day', { ticket: ticketUntil(day(0)) }, ['ticket']],
  ['paid tickets', { ticket: ticketUntil(day(3), false) }, ['ticket']],
  ['tickets, a day late', { ticket: ticketUntil(day(-1)) }, []],
  ['tickets, an hour late', { ticket: ticketUntil(dayjs(new Date()).subtract(1, 'hour').toISOString()) }, []],
  ['tickets without a last day', { ticket: ticketUntil() }, []],
])('the home has the right banners: %s', (_, customer, banners) => {
  expect(chooseBanners({ ...nobody, ...customer })).toEqual([...banners, 'payments', 'adi']);
});
