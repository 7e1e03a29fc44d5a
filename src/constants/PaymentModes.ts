/** What the older catalogue of services is opened for. */
export const PaymentModes = { ADD_SERVICE: 1, PAY_SERVICE: 2 } as const;
export type PaymentModes = (typeof PaymentModes)[keyof typeof PaymentModes];
