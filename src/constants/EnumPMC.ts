import { named } from './named';

/** By these codes the payment network refuses; "payments.pmc.errors" says what each means to the customer. */
export const EnumErrorPMC = named('B44', 'B47', 'B65', 'B75', 'INSUFFICIENT_BALANCE');

export const EnumErrorCodesPMC = {
  /** Nothing is due: an amount can be typed instead. */
  NOT_INVOICES_AVAILABLES: 'B47',
  /** The customer has saved no service yet. */
  NO_DEBTS_ERROR_CODE: 'B65',
} as const;

/** The network's names of the categories that have a shortcut. */
export const EnumPopularServicesPMC = {
  PHONE: 'Telefonia',
  CREDIT_CARD: 'Tarjetas de Credito',
  WATER: 'Agua',
  GAS: 'Gas',
  ELECTRICITY: 'Electricidad',
  INTERNET: 'Proveedores de Internet',
} as const;
