import type { TextKey } from '@/i18n/getText';

export type LegalDocumentRow = { title: TextKey; img: string; types: readonly string[]; isTemplate: true };

const row = (title: TextKey, img: string, ...types: string[]): LegalDocumentRow => ({
  title,
  img,
  types,
  isTemplate: true,
});

/** The documents of the legal screen; each type names one that the bank sends as PDF. */
export const LegalDocuments: readonly LegalDocumentRow[] = [
  row('moreInformation.legals.account', 'wallet', 'OPENING_SAVINGS_ACCOUNT', 'PRICING_SAVINGS_ACCOUNT'),
  row('moreInformation.legals.investmentAccount', 'cuentas_1', 'DOLLAR_MEP_ACCOUNT', 'DOLLAR_MEP_PRICING'),
  row('moreInformation.legals.creditCard', 'tc', 'CREDIT_CARD_REQUEST'),
  row('loans.personalLoansTitle', 'pf_1', 'LOAN_REQUEST'),
  row('moreInformation.legals.renaperTitle', 'user', 'RENAPER_TYC', 'RENAPER'),
  row('moreInformation.legals.td', 'tc', 'DEBIT_CARD_REQUEST'),
  row('moreInformation.legals.referral', 'didi_referral', 'REFERRAL'),
  row('moreInformation.legals.BCRAData', 'cuentas_1', 'BCRA'),
];

export const LegalDigitalFolder: readonly LegalDocumentRow[] = [
  row('refinancing.legals.header', 'pf_1', 'REFINANCING_REQUEST'),
  row('crypto.header', 'ic_buy_dollars', 'CRYPTO_REQUEST', 'CRYPTO_RIPIO'),
];
