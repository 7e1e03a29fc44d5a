import type { TicketAvailability } from '@/services/EntradaUnoService.types';
import { dayjs } from '@/utils/dayjs';

import { chooseBanners } from './chooseBanners';

const nobody = { offer: null, investorProfile: 'moderate', ticket: null, userBanners: [] };
const student = [{ source: 'SIGLO_XXI', visible: true }];
const offer = { show: true, hasBlackOffer: false, typeRequest: 'NEW_REQUEST' as const, isRequested: false };
const ticketUntil = (ticketExpirationDate?: string, available = true): TicketAvailability => ({
  ticketAvailable: available,
  ticketPaid: !available,
  groupOneEvent: { eventTitle: 'Los Faroles', dateEvent: '2030-01-01T21:00:00', ticketExpirationDate },
});
const day = (fromToday: number) => dayjs(new Date()).add(fromToday, 'day').format('YYYY-MM-DD');

test.each([
  ['a customer without any offer sees only the banners for everybody', {}, []],
  ['a first card for a student has two banners', { offer, userBanners: student }, ['siglo21', 'creditCard']],
  [
    'a student who is offered an upgrade sees no banner for students',
    { offer: { ...offer, typeRequest: 'UPGRADE' as const }, userBanners: student },
    ['creditCard'],
  ],
  ['a student without an offer sees no banner for students', { userBanners: student }, []],
  ['an offer that is over has no banner', { offer: { ...offer, show: false } }, []],
  ['an investor test that is still open has a banner', { investorProfile: 'no_test' }, ['investorProfile']],
  ['tickets have a banner on their last day', { ticket: ticketUntil(day(0)) }, ['ticket']],
  [
    'tickets that end at midnight include that day',
    { ticket: ticketUntil(`${day(0)}T00:00:00`) },
    ['ticket'],
  ],
  ['paid tickets have a banner', { ticket: ticketUntil(day(3), false) }, ['ticket']],
  ['tickets have no banner a day after their last day', { ticket: ticketUntil(day(-1)) }, []],
  [
    'tickets have no banner an hour after they expired',
    { ticket: ticketUntil(dayjs(new Date()).subtract(1, 'hour').toISOString()) },
    [],
  ],
  ['tickets without a last day have no banner', { ticket: ticketUntil() }, []],
])('%s', (_, customer, banners) => {
  expect(chooseBanners({ ...nobody, ...customer })).toEqual([...banners, 'payments', 'adi']);
});
