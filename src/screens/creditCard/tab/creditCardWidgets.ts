import { CardSegment } from '@/constants/CardSegment';
import { EnumCreditCardStatus } from '@/constants/EnumCards';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { isComing } from '@/services/creditCards/isComing';

/** The notices about the credit card that the cards tab can show below the customer's own cards. */
export type CreditCardWidget =
  | 'offer'
  | 'request sent'
  | 'disabled'
  | 'load error'
  | 'on its way'
  | 'activated'
  | 'gold and platinum are no more'
  | 'zafir offer'
  | 'zafir is being made'
  | 'zafir to activate'
  | 'zafir activated';

type Card = Pick<CreditCardModel, 'status' | 'segment' | 'cachedRequestCard' | 'cachedActivatedCard'>;

type Situation = {
  creditCardStatus: EnumCreditCardStatus;
  creditCards: readonly Card[];
  /** Whether the customer has requested a card in this session. */
  newRequestCreditCard: boolean;
};

const {
  APPROVED,
  AVAILABLE,
  DISABLED,
  ERROR_FETCHING,
  IN_PROGRESS,
  IN_WAITING_LIST,
  INACTIVE,
  PENDING_ACTIVATION,
} = EnumCreditCardStatus;
const { BLACK, GOLD, PLATINUM } = CardSegment;

/** Returns the notices to show to this customer, in order. */
export function creditCardWidgets(situation: Situation): CreditCardWidget[] {
  const { creditCardStatus, creditCards } = situation;
  switch (creditCardStatus) {
    case APPROVED:
      return besideOwnCard(situation);
    case AVAILABLE:
    case INACTIVE:
    case IN_PROGRESS:
    case PENDING_ACTIVATION:
      if (creditCards.some(isComing)) return [hasActivated(situation) ? 'activated' : 'on its way'];
      if (!creditCards.some(({ status }) => status === AVAILABLE)) return [];
      return [hasAsked(situation) ? 'request sent' : 'offer'];
    case DISABLED:
      return ['disabled'];
    case IN_WAITING_LIST:
    case ERROR_FETCHING:
      return ['load error'];
    default:
      return [];
  }
}

/** Returns the notices for a customer with a card, about their upgrade. */
function besideOwnCard(situation: Situation): CreditCardWidget[] {
  const [own] = situation.creditCards;
  const offer: CreditCardWidget[] = hasZafir(situation, AVAILABLE)
    ? [hasAsked(situation) ? 'request sent' : 'zafir offer']
    : [];
  if (own?.segment === GOLD || own?.segment === PLATINUM) return ['gold and platinum are no more', ...offer];
  if (offer.length > 0) return offer;
  if (hasZafir(situation, IN_PROGRESS)) return ['zafir is being made'];
  if (hasZafir(situation, PENDING_ACTIVATION))
    return [hasActivated(situation) ? 'zafir activated' : 'zafir to activate'];
  return [];
}

const hasZafir = ({ creditCards }: Situation, wanted: EnumCreditCardStatus) =>
  creditCards.some(({ segment, status }) => segment === BLACK && status === wanted);

/** Whether the new card was activated on this device, while the bank doesn't report it yet. */
const hasActivated = ({ creditCards }: Situation) =>
  creditCards.some(({ cachedActivatedCard }) => cachedActivatedCard);

/** Whether a card was requested, in this session or in an earlier one, which left a mark on this device. */
const hasAsked = ({ creditCards, newRequestCreditCard }: Situation) =>
  newRequestCreditCard ||
  creditCards.some(({ status, cachedRequestCard }) => status === AVAILABLE && cachedRequestCard);
