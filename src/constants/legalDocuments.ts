export type LegalDocumentRow = { title: string; img: string; types: readonly string[]; isTemplate: true };

const row = (title: string, img: string, ...types: string[]): LegalDocumentRow => ({
  title,
  img,
  types,
  isTemplate: true,
});

/** The documents of the legal screen; each type names one that the bank sends as PDF. */
export const LegalDocuments: readonly LegalDocumentRow[] = [
  row('Cajas de ahorro', 'wallet', 'OPENING_SAVINGS_ACCOUNT', 'PRICING_SAVINGS_ACCOUNT'),
  row('Cuenta inversión', 'cuentas_1', 'DOLLAR_MEP_ACCOUNT', 'DOLLAR_MEP_PRICING'),
  row('Tarjetas de crédito', 'tc', 'CREDIT_CARD_REQUEST'),
  row('Préstamos Personales', 'pf_1', 'LOAN_REQUEST'),
  row('Consentimiento informado', 'user', 'RENAPER_TYC', 'RENAPER'),
  row('Tarjeta de Débito', 'tc', 'DEBIT_CARD_REQUEST'),
  row('Programa de referidos', 'didi_referral', 'REFERRAL'),
  row('Normas BCRA', 'cuentas_1', 'BCRA'),
];

export const LegalDigitalFolder: readonly LegalDocumentRow[] = [
  row('Refinanciamiento', 'pf_1', 'REFINANCING_REQUEST'),
  row('Cripto', 'ic_buy_dollars', 'CRYPTO_REQUEST', 'CRYPTO_RIPIO'),
];
