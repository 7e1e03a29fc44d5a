import type { TextKey } from '@/i18n/getText';
import type { DrawingName } from '@/theme/drawings/DrawingName';

import type { EnumErrorCode } from './EnumWallet';

export type WalletError = {
  title: TextKey;
  subtitle?: TextKey;
  /** The limit that is written at the end of the subtitle. */
  limit?: 'minLimitPayment' | 'maxLimitPayment';
  /** The label of the second button, if there is one. */
  way: TextKey;
  didi: DrawingName;
};

const noCharge = 'modo.errors.noCharge';
const anotherQr = 'modo.errors.anotherQr';

const general = (title: TextKey, subtitle?: TextKey, way: TextKey = 'retry'): WalletError => ({
  title,
  ...(subtitle && { subtitle }),
  way,
  didi: 'errorGenerico',
});
const ofCode = (title: TextKey, subtitle?: TextKey): WalletError => ({
  title,
  ...(subtitle && { subtitle }),
  way: anotherQr,
  didi: 'errorQr',
});
const ofAmount = (title: TextKey, subtitle: TextKey, limit?: WalletError['limit']): WalletError => ({
  title,
  subtitle,
  ...(limit && { limit }),
  way: anotherQr,
  didi: 'advertencia',
});
const ofCard = (title: TextKey): WalletError => ({
  title,
  subtitle: noCharge,
  way: 'modo.errors.anotherMethod',
  didi: 'errorTarjeta',
});

/** The texts for failures in the wallet, by the code of the bank or of the app. */
export const walletErrors: Record<EnumErrorCode, WalletError> = {
  GENERIC_ERROR: general('modo.errors.generic', 'modo.errors.genericDetail'),
  GENERIC_ERROR_QR: general('modo.errors.qrUnreadable', 'modo.errors.qrUnreadableDetail'),
  GENERIC_ERROR_PAYMENT: general('modo.errors.paymentFailed', noCharge, anotherQr),
  GENERIC_ERROR_RECEIPT: general('modo.receiptCreationError'),

  QR_ALREADY_PROCESSED: ofCode('modo.errors.qrUsed', 'modo.errors.askForNewQr'),
  QR_PARSE_ERROR_EXPIRED: ofCode('modo.errors.qrUsed', 'modo.errors.askForNewQr'),
  INVALID_OPERATION_TYPE_ERROR: ofCode('modo.errors.qrUnsupported'),
  INVALID_QR: ofCode('modo.errors.qrInvalid'),
  INVALID_QR_ERROR: ofCode('modo.errors.qrInvalid'),
  TRANSACTION_ERROR: ofCode('modo.errors.paymentFailed', noCharge),
  INVALID_MERCHANT: ofCode('modo.errors.invalidMerchant', noCharge),
  QR_PENDING: ofCode('modo.errors.qrPending'),
  QR_TIMEOUT: ofCode('modo.errors.qrTimeout'),
  QR_UNSUPPORTED: ofCode('modo.errors.qrUnsupported'),
  WITHOUT_PAYMENT_METHOD: ofCode('modo.errors.noPaymentMethod'),

  MINIMUM_AMOUNT_ERROR: ofAmount(
    'modo.errors.amountBelowMinimum',
    'modo.mustBeGreaterThanOrEqualTo',
    'minLimitPayment',
  ),
  PAYMENT_DAILY_LIMIT_EXCEEDED: ofAmount(
    'modo.errors.amountAboveMaximum',
    'modo.theMaximumForAPaymentIs',
    'maxLimitPayment',
  ),
  USER_DAILY_LIMIT_EXCEEDED: ofAmount(
    'modo.errors.amountAboveDailyLimit',
    'modo.errors.dailyMaximumIs',
    'maxLimitPayment',
  ),
  FLOW_STATUS_DISABLED: ofAmount('modo.weAreImprovingYourExperience', 'modo.soonYouWillAccessAgain'),

  DISABLED_CARD: ofCard('modo.errors.cardDisabled'),
  EXPIRED_CARD: ofCard('modo.errors.cardExpired'),
  NOT_CURRENT_CARD: ofCard('modo.errors.cardNotCurrent'),
  DENIED_RETAIN_CARD: ofCard('modo.errors.cardDenied'),
  DENIED: ofCard('modo.errors.cardDenied'),
  INSUFFICIENT_FUNDS: ofCard('modo.errors.cardWithoutFunds'),
  SECURITY_CODE_ERROR: {
    title: 'modo.errors.enterSecurityCode',
    way: 'modo.errors.enterSecurityCode',
    didi: 'errorTarjeta',
  },
};
