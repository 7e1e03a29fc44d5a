import { EnumCreditCardSegment } from './EnumCards';

export const CardSegment = EnumCreditCardSegment;
export type CardSegment = EnumCreditCardSegment;

/** The tiers in order, to tell the better of two cards. */
export const CardSegmentValue = { STANDARD: 0, GOLD: 1, PLATINUM: 2, BLACK: 3 } as const satisfies Record<
  CardSegment,
  number
>;
