/** What the customer wants of a cash machine. */
export type AtmOperationMode = 'deposit' | 'extraction';
