/** Why the customer opens the older catalogue of services: to save a service, or to pay one. */
export const PaymentModes = { ADD_SERVICE: 1, PAY_SERVICE: 2 } as const;
export type PaymentModes = (typeof PaymentModes)[keyof typeof PaymentModes];
