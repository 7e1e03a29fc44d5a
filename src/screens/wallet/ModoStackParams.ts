import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { CardTypes } from '@/constants/EnumWallet';
import type { RootStackParams } from '@/navigation/RootStackParams';
import type { ModoPaymentResult, ModoPhoneRefresh, ModoQrDetails } from '@/services/ModoService.types';

import type { ModoPaymentData } from './ModoPaymentData';

/** A screen whose header shows this title. */
type Titled = { title?: string };
/** The customer has tried to pay, and what they chose was refused: back leads home. */
type Retry = { retryPayment?: boolean };

export type ModoStackParams = {
  /** `obModoSuccess` says that the customer has joined the wallet before. */
  OBModoScreen: (Titled & { obModoSuccess?: boolean }) | undefined;
  QrScanner: undefined;
  MakePaymentScreen: Titled & Retry & { paymentDetails: ModoQrDetails; qr: string };
  /** With the text of a code, unchanged. */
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

export type ModoNavigation<Name extends Route = Route> = CompositeNavigationProp<
  NativeStackNavigationProp<ModoStackParams, Name>,
  NativeStackNavigationProp<RootStackParams>
>;

export type ModoScreenProps<Name extends Route> = {
  navigation: ModoNavigation<Name>;
  route: RouteProp<ModoStackParams, Name>;
};
