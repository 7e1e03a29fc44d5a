import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import type { DoneScreenParams } from '@/navigation/done/DoneScreen.types';
import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { AddressType } from '@/services/AddressService.types';
import type {
  ActiveCard,
  BenefitSegment,
  CreditCardModel,
  CreditCardPromotion,
  PromotionSegment,
} from '@/services/CreditCardsService.types';

/** The screens that both the card's stack and the request's stack hold. */
export type SharedCardParams = {
  BenefitsCreditCardScreen:
    | (Titled & {
        /** Of a card that the customer has; otherwise one is offered. */
        showBenefits?: boolean;
        creditCards?: readonly CreditCardModel[];
        /** Which offer: a better card, or the first one. */
        showUpgrade?: boolean;
        firstCard?: boolean;
      })
    | undefined;
  CreditCardRequestStep1: Titled & { card?: CreditCardModel; cardType?: BenefitSegment; isUpgrade?: boolean };
  CreditCardRequestStep2:
    | (Titled & { card?: CreditCardModel; cardType?: BenefitSegment; isUpgrade?: boolean })
    | undefined;
  CreditCardRequestStep3: Titled & {
    /** The address was just entered: the bank doesn't know it yet. */
    saveAddress?: boolean;
    isUpgrade?: boolean;
  };
  CreditCardTrackingScreen: Titled & { card: CreditCardModel };
  PromosScreen:
    | (Titled & {
        /** Its tier is shown first. */
        card?: CreditCardModel | ActiveCard | { segment: EnumCreditCardSegment };
        /** The credit card's promotions first, not the debit card's. */
        showTabTC?: boolean;
      })
    | undefined;
  CardCreditInformationScreen: Titled | undefined;
  PromoDetail: Titled & {
    promo: CreditCardPromotion;
    /** Where it was picked from, to name all tiers that have it. */
    promos?: readonly PromotionSegment[];
    isDebit?: boolean;
  };
  DoneScreen: DoneScreenParams | undefined;
  CardDoneScreen: (DoneScreenParams & { cardType?: EnumCreditCardSegment }) | undefined;
};

/** From the benefits of an offered card to its request. */
export type RequestCreditCardStackParams = SharedCardParams & {
  CreditCardRequestAddress: Titled & {
    /** The types that no address of the customer has. */
    addressTypeFilter?: readonly AddressType[];
    isUpgrade?: boolean;
  };
};

export type RequestScreenProps<Name extends keyof RequestCreditCardStackParams> = StackScreenProps<
  RequestCreditCardStackParams,
  Name
>;
