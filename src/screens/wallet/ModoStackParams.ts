import type { CardTypes } from '@/constants/EnumWallet';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { ModoPaymentResult, ModoPhoneRefresh, ModoQrDetails } from '@/services/ModoService.types';

import type { ModoPaymentData } from './ModoPaymentData';

/** `retryPayment` is set after a refused payment: back then leads home. */
type Retry = { retryPayment?: boolean };

export type ModoStackParams = {
  /** `obModoSuccess` says that the customer has joined the wallet before. */
  OBModoScreen: (Titled & { obModoSuccess?: boolean }) | undefined;
  QrScanner: undefined;
  MakePaymentScreen: Titled & Retry & { paymentDetails: ModoQrDetails; qr: string };
  /** `data` is the text of the QR code, unchanged. */
  EnterAmountToPayScreen: Titled & { data: string };
  ValidatedPhoneScreen: Titled & { data: ModoPhoneRefresh };
  EnterSecurityCodeCardScreen: Titled & Retry & { data: ModoPaymentData };
  PaymentSuccessScreen: { data: { totalToPay: number; paymentResponse: ModoPaymentResult } };
  TyCFaqsScreen: undefined;
  /** `cvv` is forgotten as soon as the payment is on its way. */
  ConfirmPaymentScreen: Titled & {
    data: ModoPaymentData;
    cvv?: string | undefined;
    cardType?: CardTypes;
  };
  ManageCardsScreen: Titled | undefined;
  TyCModoScreen: Titled | undefined;
};

type Route = keyof ModoStackParams;

export type ModoNavigation<Name extends Route = Route> = StackNavigation<ModoStackParams, Name>;

export type ModoScreenProps<Name extends Route> = StackScreenProps<ModoStackParams, Name>;
