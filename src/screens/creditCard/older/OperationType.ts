/** The ids of the payments that `PaymentCreditCardFinalScreen` can make. */
export const OperationType = { TOTAL_ARS: 1, TOTAL_USD: 2, MINIMUN: 3, OTHER: 4 } as const;
