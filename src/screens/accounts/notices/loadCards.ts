import { ActiveCardTypes, EnumCreditCardAvailable, EnumCreditCardSegment } from '@/constants/EnumCards';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { ActiveCard } from '@/services/CreditCardsService.types';
import { isCardRequestCached } from '@/services/creditCards/isCardRequestCached';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import SessionStore from '@/store/SessionStore';
import { briefly } from '@/utils/openCalls';

const { BLACK } = EnumCreditCardSegment;

const isBest = ({ cardType, segment }: ActiveCard) =>
  cardType === ActiveCardTypes.CREDIT_CARD && [segment].flat().includes(BLACK);

async function findOffer([account]: readonly SavingAccount[]): Promise<BannerCreditCardOffer | null> {
  if (!account) return null;
  const { docId } = SessionStore.user.taxInfo;
  const { creditCardsAvailable: cards } = await briefly(() =>
    CreditCardsService.getCreditCardsOfferAvailable(docId, account.account),
  );
  if (cards.length === 0) return null;
  const isUpgrade = cards.some(
    ({ typeCreditCardAvailable }) => typeCreditCardAvailable === EnumCreditCardAvailable.UPGRADE,
  );
  return {
    show: true,
    hasBlackOffer: cards.some(({ segment }) => segment === BLACK),
    typeRequest: isUpgrade ? EnumCreditCardAvailable.UPGRADE : EnumCreditCardAvailable.NEW_REQUEST,
    isRequested: await isCardRequestCached(),
  };
}

/**
 * Loads the customer's cards. Returns the bank's offer of a new one, unless they already have the best. If the cards fail
 * to load, the offer still counts.
 */
export async function loadCards(accounts: readonly SavingAccount[]): Promise<BannerCreditCardOffer | null> {
  const cards = await briefly(CreditCardsService.getCardActive).catch((): ActiveCard[] => []);
  return cards.some(isBest) ? null : findOffer(accounts);
}
