import { named } from './named';

/** The payment network's codes for a refusal. "payments.pmc.errors" has the text for each. */
export const EnumErrorPMC = named(
  'B44',
  'B47',
  'B65',
  'B75',
  'INSUFFICIENT_BALANCE',
  'EXCEED_LIMIT',
  'PAYMENT_EXCEED_LIMIT',
);

export const EnumErrorCodesPMC = {
  /** There is no open bill: the customer can type an amount instead. */
  NOT_INVOICES_AVAILABLES: 'B47',
  /** The customer has saved no service yet. */
  NO_DEBTS_ERROR_CODE: 'B65',
} as const;

/** The payment network's names for the categories that have a shortcut. */
export const EnumPopularServicesPMC = {
  PHONE: 'Telefonia',
  CREDIT_CARD: 'Tarjetas de Credito',
  WATER: 'Agua',
  GAS: 'Gas',
  ELECTRICITY: 'Electricidad',
  INTERNET: 'Proveedores de Internet',
} as const;
