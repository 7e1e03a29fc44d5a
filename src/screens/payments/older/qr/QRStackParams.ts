import type { CustomDoneScreenParams } from '@/navigation/done/CustomDoneScreen.types';
import type { CustomErrorScreenParams } from '@/navigation/error/CustomErrorScreen.types';
import type { StackNavigation, StackScreenProps, Titled } from '@/navigation/StackScreen.types';
import type { QRPaymentOrder } from '@/services/DebinQRService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';

/** The order that a shop's QR code stands for, and the account that pays it. */
export type QRPayment = {
  paymentOrder: QRPaymentOrder;
  /** The scanned text, unchanged. */
  qr: string;
  arsAccount: SavingAccount;
};

export type QRStackParams = {
  QRMainScreen: Titled | undefined;
  QRGetAmountScreen: Titled & QRPayment;
  QRConfirmScreen: Titled & QRPayment;
  CustomErrorScreen: CustomErrorScreenParams | undefined;
  CustomDoneScreen: CustomDoneScreenParams | undefined;
};

type Route = keyof QRStackParams;

export type QRNavigation<Name extends Route = Route> = StackNavigation<QRStackParams, Name>;

export type QRScreenProps<Name extends Route> = StackScreenProps<QRStackParams, Name>;
