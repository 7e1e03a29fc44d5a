import { EnumCreditCardAvailable } from '@/constants/EnumCards';
import type { TicketAvailability } from '@/services/EntradaUnoService.types';
import type { BannerEntry } from '@/services/UserPhoneService.types';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import { calendarDay } from '@/utils/calendarDay';
import { dayjs } from '@/utils/dayjs';

export type BannerName = 'siglo21' | 'creditCard' | 'ticket' | 'investorProfile' | 'payments' | 'adi';

type Customer = {
  offer: BannerCreditCardOffer | null;
  investorProfile: string;
  ticket: TicketAvailability | null;
  userBanners: readonly BannerEntry[];
};

/** Returns when an offer ends. A date without a time, or at midnight, includes that whole day. */
const endOf = (text = '') => (/T(?!00:00:00)/.test(text) ? dayjs(text) : calendarDay(text).endOf('day'));

const isTicketOn = ({ ticketAvailable, ticketPaid, groupOneEvent }: TicketAvailability): boolean =>
  (ticketAvailable || ticketPaid) && endOf(groupOneEvent?.ticketExpirationDate).isAfter(dayjs.utc());

/** Chooses the home's banners for a customer, the most personal first. */
export function chooseBanners({ offer, investorProfile, ticket, userBanners }: Customer): BannerName[] {
  const hasOffer = offer?.show === true;
  const isStudent = userBanners.some(({ source, visible }) => source === 'SIGLO_XXI' && visible);
  const conditions: [BannerName, boolean][] = [
    ['siglo21', hasOffer && isStudent && offer.typeRequest === EnumCreditCardAvailable.NEW_REQUEST],
    ['creditCard', hasOffer],
    ['ticket', ticket !== null && isTicketOn(ticket)],
    ['investorProfile', investorProfile === 'no_test'],
    ['payments', true],
    ['adi', true],
  ];
  return conditions.flatMap(([name, applies]) => (applies ? [name] : []));
}
