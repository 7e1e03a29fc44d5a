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

/** The state of the card that a screen was opened from. The card's home reads the current one from the store. */
type CardState = { status?: EnumCreditCardStatus; paymentAllowed?: boolean };

/** What the customer has chosen so far for a payment. */
export type CardPaymentParams = {
  paymentType: EnumCreditCardPaymentTypes;
  /** The debt in pesos, as the customer was shown it; `amountDollars` is the debt in dollars. */
  amountPesos: CardAmount;
  amountDollars: CardAmount;
  methodToPay?: EnumCreditCardMethodToPay;
  /** Whether the customer pays ahead, before the statement has closed. */
  advancePayment?: boolean;
  /** The amount that the customer typed, unless they chose a fixed one. */
  amount?: number;
};

export type CardPaymentDoneParams = CardState & {
  /** Which part of the payment failed; absent after a success. */
  error?: EnumCreditCardTypeErrorToPay;
  data?: Partial<Pick<CardPaymentParams, 'amountPesos' | 'amountDollars'>>;
};

export type CreditCardStackParams = SharedCardParams & {
  CreditCardMainScreen:
    | (Titled &
        CardState & {
          showLimitsOnLoad?: boolean;
          /** The field with the bank's help text for this screen. */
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
    /** Whether the card replaces one that is in use. */
    isUpgrade: boolean;
  };
  CreditCardActivationDoneScreen: { bodyTitle: string; bodySubtitle: string };

  // An older way to pay. Nothing in the app opens these screens any more.
  PaymentCreditCardScreen: Titled & { card: CreditCardModel };
  PaymentCreditCardOtherScreen: Titled & { card: CreditCardModel; value: number; currencyCode?: string };
  PaymentCreditCardFinalScreen: Titled & {
    card: CreditCardModel;
    typePay: { id: number; totalToPay: number; label: string; value: string; expireDate: string };
  };

  // The debit card's screens open in this stack, too.
  VirtualDebitCardScreen: Titled & {
    card: DebitCard;
    /** The plastic card while it isn't active; `debitCardStatus` says whether one can be requested or is on its way. */
    debitCardWidget?: DebitCard | undefined;
    debitCardStatus: EnumCardStatus;
  };
  DebitCardScreen: Titled & { card: DebitCard };
  DebitAtmsScreen: Titled | undefined;
  DebitCardRequestScreen: Titled | undefined;
  ActivateDebitScreen: Titled & { debitCard: DebitCard };
  DebitTrackingScreen: Titled & { debitCard: DebitCard };
};

type Route = keyof CreditCardStackParams;

/** The navigation of the card's screens, which can open any route of the app. */
export type CreditCardNavigation<Name extends Route = Route> = StackNavigation<CreditCardStackParams, Name>;

export type CreditCardScreenProps<Name extends Route> = StackScreenProps<CreditCardStackParams, Name>;
