import { ActiveCardTypes, EnumCreditCardAvailable, EnumCreditCardSegment } from '@/constants/EnumCards';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { CreditCardsService } from '@/services/CreditCardsService';
import type { ActiveCard } from '@/services/CreditCardsService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { AppActions } from '@/store/appSlice';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import SessionStore from '@/store/SessionStore';

const { BLACK } = EnumCreditCardSegment;

const isBest = ({ cardType, segment }: ActiveCard) =>
  cardType === ActiveCardTypes.CREDIT_CARD && [segment].flat().includes(BLACK);

async function findOffer([account]: readonly SavingAccount[]): Promise<BannerCreditCardOffer | null> {
  if (!account) return null;
  const { docId } = SessionStore.user.taxInfo;
  const { creditCardsAvailable: cards } = await CreditCardsService.getCreditCardsOfferAvailable(
    docId,
    account.account,
  );
  if (cards.length === 0) return null;
  const isUpgrade = cards.some(
    ({ typeCreditCardAvailable }) => typeCreditCardAvailable === EnumCreditCardAvailable.UPGRADE,
  );
  return {
    show: true,
    hasBlackOffer: cards.some(({ segment }) => segment === BLACK),
    typeRequest: isUpgrade ? EnumCreditCardAvailable.UPGRADE : EnumCreditCardAvailable.NEW_REQUEST,
  };
}

/** The customer's cards, and for who hasn't the best one what the bank offers. */
export async function loadCards(accounts: readonly SavingAccount[]): Promise<void> {
  const cards = await CreditCardsService.getCardActive();
  const bannerCreditCardOffer = cards.some(isBest) ? null : await findOffer(accounts);
  if (bannerCreditCardOffer) Analytics.track(Events.TARJETA_DE_CREDITO.USUARIO_NUEVO_LIMITE_TC);
  AppActions.setBannerCreditCardOffer({ bannerCreditCardOffer });
}
