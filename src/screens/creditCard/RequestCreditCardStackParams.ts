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
        /** Whether to show the benefits of the customer's own card. Default: those of an offered card. */
        showBenefits?: boolean;
        creditCards?: readonly CreditCardModel[];
        /** Whether the offer is an upgrade to the highest tier. `firstCard`: whether it is for a first card. */
        showUpgrade?: boolean;
        firstCard?: boolean;
      })
    | undefined;
  CreditCardRequestStep1: Titled & { card?: CreditCardModel; cardType?: BenefitSegment; isUpgrade?: boolean };
  CreditCardRequestStep2:
    | (Titled & { card?: CreditCardModel; cardType?: BenefitSegment; isUpgrade?: boolean })
    | undefined;
  CreditCardRequestStep3: Titled & {
    /** Whether the address is new, and has to be stored at the bank first. */
    saveAddress?: boolean;
    isUpgrade?: boolean;
  };
  CreditCardTrackingScreen: Titled & { card: CreditCardModel };
  PromosScreen:
    | (Titled & {
        /** The card whose tier is selected at first. */
        card?: CreditCardModel | ActiveCard | { segment: EnumCreditCardSegment };
        /** Whether the tab of the credit card is open at first, instead of the debit card's. */
        showTabTC?: boolean;
      })
    | undefined;
  CardCreditInformationScreen: Titled | undefined;
  PromoDetail: Titled & {
    promo: CreditCardPromotion;
    /** The promotions of all tiers, to show which tiers have this one. */
    promos?: readonly PromotionSegment[];
    isDebit?: boolean;
  };
  DoneScreen: DoneScreenParams | undefined;
  CardDoneScreen: (DoneScreenParams & { cardType?: EnumCreditCardSegment }) | undefined;
};

/** The screens that lead from the benefits of an offered card to its request. */
export type RequestCreditCardStackParams = SharedCardParams & {
  CreditCardRequestAddress: Titled & {
    /** The address types that the customer can still use for a new address. */
    addressTypeFilter?: readonly AddressType[];
    isUpgrade?: boolean;
  };
};

export type RequestScreenProps<Name extends keyof RequestCreditCardStackParams> = StackScreenProps<
  RequestCreditCardStackParams,
  Name
>;
