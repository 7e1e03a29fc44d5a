import type { CardSegment } from './CardSegment';

/** As it is shown, and as it is dialled. */
type Phone = { label: string; value: string };

const phone = (label: string): Phone => ({ label, value: label.replaceAll(' ', '') });

/** Who hears of a journey, by the card's tier and by where the customer calls from. */
export const travelNoticePhones: Readonly<Record<CardSegment, { CABA: Phone; INTERIOR: Phone }>> = {
  STANDARD: { CABA: phone('+54 11 5550 0110'), INTERIOR: phone('0810 555 0110') },
  GOLD: { CABA: phone('+54 11 5550 0120'), INTERIOR: phone('0810 555 0120') },
  PLATINUM: { CABA: phone('+54 11 5550 0130'), INTERIOR: phone('0810 555 0130') },
  BLACK: { CABA: phone('+54 11 5550 0140'), INTERIOR: phone('0810 555 0140') },
};
