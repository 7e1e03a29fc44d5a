/** The bank counts in cents; the app sends and reads amounts with decimals. */
export const toCents = (amount: number) => Math.round(amount * 100);
export const fromCents = (cents: number) => cents / 100;

/** "$ 1.234,50", as the bank writes it in its messages and documents. */
export const written = (cents: number, currency = 'ARS') =>
  `${currency === 'USD' ? 'u$s' : '$'} ${(cents / 100).toLocaleString('es-AR', { minimumFractionDigits: 2, maximumFractionDigits: 2 })}`;
