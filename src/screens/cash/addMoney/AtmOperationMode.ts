/** What the customer wants to do at a cash machine. */
export type AtmOperationMode = 'deposit' | 'extraction';
