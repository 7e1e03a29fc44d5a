import type { PaymentMethodTypes } from '@/constants/EnumWallet';
import type { ActiveCard } from '@/services/CreditCardsService.types';
import type { ModoCard, ModoQrDetails, ModoUser } from '@/services/ModoService.types';

/** A card or an account that the customer can pay with, or the entry that leads to linking another card. */
export type PaymentMethodOption = {
  kind: PaymentMethodTypes;
  /** The wallet's id for the method; empty when there is none. */
  id: string;
  card?: ModoCard;
  /** Whether the shop accepts the method. */
  active: boolean;
  /** Not a payment method, but the entry that leads to linking one. */
  linkPaymentMethod?: boolean;
};

const ORDER: readonly PaymentMethodTypes[] = ['DEBIT', 'CREDIT', 'ACCOUNT'];

export const isLinked = (cards: readonly ModoCard[], { cardNumber = '' }: Partial<ActiveCard>): boolean =>
  cards.some(
    ({ bin, last_digits }) => bin === cardNumber.slice(0, 6) && last_digits === cardNumber.slice(-4),
  );

/** Lists the customer's linked payment methods: first those that the shop takes, then the rest. */
export function paymentMethodsOf(
  { supported_payment_methods: offered = [] }: Partial<ModoQrDetails>,
  { cards = [], accounts = [] }: Partial<ModoUser>,
  bankCards: readonly ActiveCard[],
): PaymentMethodOption[] {
  const taken = offered.flatMap(({ type, id = '', cbu_hash }): PaymentMethodOption[] => {
    if (type === 'ACCOUNT') {
      const isOwn = accounts.some((account) => account.cbu_hash === cbu_hash);
      return isOwn ? [{ kind: 'ACCOUNT', id, active: true }] : [];
    }
    const card = cards.find(({ card_id }) => card_id === id);
    return card ? [{ kind: card.card_type, id, card, active: true }] : [];
  });
  taken.sort((one, other) => ORDER.indexOf(one.kind) - ORDER.indexOf(other.kind));

  const otherCards = cards.filter(({ card_id }) => !taken.some(({ id }) => id === card_id));
  const otherAccounts = accounts.filter(
    (account) => !offered.some(({ type, cbu_hash }) => type === 'ACCOUNT' && cbu_hash === account.cbu_hash),
  );
  const canLink = cards.length > 0 && bankCards.some((card) => !isLinked(cards, card));
  return [
    ...taken,
    ...otherCards.map((card) => ({ kind: card.card_type, id: card.card_id, card, active: false })),
    ...otherAccounts.map(() => ({ kind: 'ACCOUNT' as const, id: '', active: false })),
    ...(canLink ? [{ kind: 'DEBIT' as const, id: '', active: true, linkPaymentMethod: true }] : []),
  ];
}
