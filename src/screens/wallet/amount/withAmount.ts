import type { ModoQrDetails } from '@/services/ModoService.types';

/** Returns the details of an open code with the typed amount. Drops installment plans made for another amount. */
export function withAmount(details: ModoQrDetails, amount: number): ModoQrDetails {
  if (amount === details.total_amount) return details;
  const { installmentFinancing, installments, ...rest } = details;
  return { ...rest, total_amount: amount };
}
