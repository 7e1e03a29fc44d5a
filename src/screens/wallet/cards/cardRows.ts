import { ActiveCardTypes } from '@/constants/EnumCards';
import type { CardTypes } from '@/constants/EnumWallet';
import type { ActiveCard } from '@/services/CreditCardsService.types';
import type { ModoCard } from '@/services/ModoService.types';

import { isLinked } from '../methods/paymentMethodsOf';

export type CardRow = {
  /** Whether the card is linked to the wallet. */
  active: boolean;
  /** The wallet's id; for a card that isn't linked yet, its first six and last four digits. */
  card_id: string;
  card_type: CardTypes;
  last_numbers: string;
  segment: string | undefined;
  /** The full number, but for a linked card only its first and last digits. */
  card_number: string;
  expiration_date: string;
};

const linkedRow = ({ card_id, card_type, last_digits, bin, card_brand, expiry = '' }: ModoCard): CardRow => ({
  active: true,
  card_id,
  card_type,
  last_numbers: last_digits,
  segment: card_brand?.toUpperCase(),
  card_number: bin + last_digits,
  expiration_date: expiry,
});

function otherRow({ cardType, segment, cardNumber = '', expirationDate = '' }: Partial<ActiveCard>): CardRow {
  const last_numbers = cardNumber.slice(-4);
  return {
    active: false,
    card_id: cardNumber.slice(0, 6) + last_numbers,
    card_type: cardType === ActiveCardTypes.CREDIT_CARD ? 'CREDIT' : 'DEBIT',
    last_numbers,
    segment: [segment].flat()[0],
    card_number: cardNumber,
    expiration_date: expirationDate,
  };
}

/** Lists the wallet's cards, then the bank's others, without duplicates. */
export function cardRows(linked: readonly ModoCard[], ofTheBank: readonly ActiveCard[]): CardRow[] {
  const others = ofTheBank.filter((card) => !isLinked(linked, card)).map(otherRow);
  return [
    ...linked.map(linkedRow),
    ...others.filter(({ card_id }, place) => others.findIndex((row) => row.card_id === card_id) === place),
  ];
}
