import type { ModoQrDetails } from '@/services/ModoService.types';

/** The details of an open code with what the customer pays. Plans made for another amount don't fit it. */
export function withAmount(details: ModoQrDetails, amount: number): ModoQrDetails {
  if (amount === details.total_amount) return details;
  const { installmentFinancing, installments, ...rest } = details;
  return { ...rest, total_amount: amount };
}
