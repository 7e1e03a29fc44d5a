import type { NavigatorScreenParams } from '@react-navigation/native';

import type {
  EnumCardStatus,
  EnumCreditCardMethodToPay,
  EnumCreditCardPaymentTypes,
  EnumCreditCardStatus,
  EnumCreditCardTypeErrorToPay,
} from '@/constants/EnumCards';
import type { ConfirmScreenParams } from '@/navigation/confirm/ConfirmScreen.types';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type {
  CardAmount,
  CardMovement,
  CreditCardDetail,
  CreditCardModel,
} from '@/services/CreditCardsService.types';
import type { DebitCard } from '@/services/DebitCardService.types';
import type { SessionHelp } from '@/store/SessionHelp';

import type { RequestCreditCardStackParams, SharedCardParams } from './RequestCreditCardStackParams';

/** Of the card, for the menu in the home's header: a cancelled card that can't be paid has none. */
type CardState = { status?: EnumCreditCardStatus; paymentAllowed?: boolean };

/** What the customer has chosen on the way to a payment. */
export type CardPaymentParams = {
  paymentType: EnumCreditCardPaymentTypes;
  /** What the statement asks for. */
  amountPesos: CardAmount;
  amountDollars: CardAmount;
  methodToPay?: EnumCreditCardMethodToPay;
  /** Before the statement has closed. */
  advancePayment?: boolean;
  /** What the customer typed, where the amount was theirs to choose. */
  amount?: number;
};

export type CardPaymentDoneParams = CardState & {
  /** What didn't go through; nothing after a success. */
  error?: EnumCreditCardTypeErrorToPay;
  data?: Partial<Pick<CardPaymentParams, 'amountPesos' | 'amountDollars'>>;
};

export type CreditCardStackParams = SharedCardParams & {
  CreditCardMainScreen:
    | (Titled &
        CardState & {
          showLimitsOnLoad?: boolean;
          /** Help that the bank has for this screen. */
          fieldName?: keyof SessionHelp;
        })
    | undefined;
  CreditCardStopDebit: Titled & { token: string };
  CreditCardPaymentMethod: Titled & { token: string; status: EnumCreditCardStatus };
  PaymentCreditCardHowToPayScreen: (Titled & { card?: CreditCardModel }) | undefined;
  PaymentCreditCardHowToPaySelectionScreen: Titled & {
    paymentType: EnumCreditCardPaymentTypes;
    advancePayment?: boolean;
  };
  PaymentCreditCardAmountToPayScreen: Titled & CardPaymentParams;
  PaymentCreditCardPayScreen: Titled & CardPaymentParams;
  PaymentCreditCardDoneScreen: CardPaymentDoneParams | undefined;
  RequestCreditCardStack: NavigatorScreenParams<RequestCreditCardStackParams> | undefined;
  CreditCardMovements: Titled & { movements: readonly CardMovement[]; card: CreditCardModel };
  ShowStatementsScreen: Titled & { token: string; detail: CreditCardDetail };
  ConfirmScreen: ConfirmScreenParams | undefined;
  ActivateCreditCardScreen: Titled & {
    creditCard: CreditCardModel;
    /** It takes the place of one in use. */
    isUpgrade: boolean;
  };
  CreditCardActivationDoneScreen: { bodyTitle: string; bodySubtitle: string };

  // An earlier way to pay.
  PaymentCreditCardScreen: Titled & { card: CreditCardModel };
  PaymentCreditCardOtherScreen: Titled & { card: CreditCardModel; value: number; currencyCode?: string };
  PaymentCreditCardFinalScreen: Titled & {
    card: CreditCardModel;
    typePay: { id: number; totalToPay: number; label: string; value: string; expireDate: string };
  };

  // The debit card's screens open in this stack, too.
  VirtualDebitCardScreen: Titled & {
    card: DebitCard;
    /** The plastic card that isn't active, and what can be done about it. */
    debitCardWidget?: DebitCard | undefined;
    debitCardStatus: EnumCardStatus;
  };
  /** Right after its activation the card isn't known yet. */
  DebitCardScreen: (Titled & { card?: DebitCard }) | undefined;
  DebitAtmsScreen: Titled | undefined;
  DebitCardRequestScreen: Titled | undefined;
  ActivateDebitScreen: Titled & { debitCard: DebitCard };
  DebitTrackingScreen: Titled & { debitCard: DebitCard };
};

type Route = keyof CreditCardStackParams;

/** From the card every place of the app can be reached. */
export type CreditCardNavigation<Name extends Route = Route> = StackNavigation<CreditCardStackParams, Name>;

export type CreditCardScreenProps<Name extends Route> = StackScreenProps<CreditCardStackParams, Name>;
