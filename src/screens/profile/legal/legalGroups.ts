import type { TextKey } from '@/i18n/getText';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Group = { title: TextKey; img: PictureName; types: readonly string[] };

/** The groups for documents of the customer's digital folder, by product. */
export const LegalDigitalFolder: readonly Group[] = [
  { title: 'refinancing.legals.header', img: 'pf_1', types: ['REFINANCING_REQUEST'] },
  { title: 'crypto.header', img: 'ic_buy_dollars', types: ['CRYPTO_REQUEST', 'CRYPTO_RIPIO'] },
];

/** The groups for contracts that the customer has accepted, by product. */
export const LegalDocuments: readonly Group[] = [
  {
    title: 'moreInformation.legals.account',
    img: 'wallet',
    types: ['OPENING_SAVINGS_ACCOUNT', 'PRICING_SAVINGS_ACCOUNT'],
  },
  {
    title: 'moreInformation.legals.investmentAccount',
    img: 'cuentas_1',
    types: ['DOLLAR_MEP_ACCOUNT', 'DOLLAR_MEP_PRICING'],
  },
  { title: 'moreInformation.legals.creditCard', img: 'tc', types: ['CREDIT_CARD_REQUEST'] },
  { title: 'loans.personalLoansTitle', img: 'pf_1', types: ['LOAN_REQUEST'] },
  { title: 'moreInformation.legals.renaperTitle', img: 'user', types: ['RENAPER_TYC', 'RENAPER'] },
  { title: 'moreInformation.legals.td', img: 'tc', types: ['DEBIT_CARD_REQUEST'] },
  { title: 'moreInformation.legals.referral', img: 'didi_referral', types: ['REFERRAL'] },
  { title: 'moreInformation.legals.BCRAData', img: 'cuentas_1', types: ['BCRA'] },
];
