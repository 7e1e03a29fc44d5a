import { getText, type TextKey } from '@/i18n/getText';

const keys: Readonly<Record<string, TextKey>> = {
  LoginScreen: 'login.tabTitle',
  PreOBStepEnterEmailScreen: 'preOB.stepEmail.tabTitle',
  CopyAccountData: 'byTransfer',
  AtmsMap: 'byCash',
  WOCMapsScreen: 'WOC.nearATMs',
  WOCReceiptScreen: 'WOC.myExtractions',
  FixedTermsReceipts: 'fixedTerms.title',
  TransfersReceipts: 'transfers.title',
  QRReceipts: 'qr.title',
  ExchangeReceipts: 'coinTransactions.title',
  PaymentsReceipts: 'payments.receiptsTitle',
  ModoReceiptsScreen: 'qr.title',
  CryptoReceiptsScreen: 'crypto.header',
};

export function tabLabel(routeName: string): string {
  const key = keys[routeName];
  return key ? getText(key) : '';
}
