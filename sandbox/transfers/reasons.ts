/** The reasons for transfers. The history identifies them by `shortCode`. */
export const reasons = [
  { code: 'OTHERS', description: 'Varios', shortCode: 'VAR' },
  { code: 'RENT', description: 'Alquileres', shortCode: 'ALQ' },
  { code: 'DUES', description: 'Cuotas', shortCode: 'CUO' },
  { code: 'EXPENSES', description: 'Expensas', shortCode: 'EXP' },
  { code: 'INVOICES', description: 'Facturas', shortCode: 'FAC' },
  { code: 'FEES', description: 'Honorarios', shortCode: 'HON' },
  { code: 'LOANS', description: 'Préstamos', shortCode: 'PRE' },
  { code: 'INSURANCE', description: 'Seguros', shortCode: 'SEG' },
] as const;

export type Reason = (typeof reasons)[number];
