const cents = (amount: number) => Math.round(amount * 100);

/** Whether an amount is more than a balance or limit allows, to the cent: 0.1 + 0.2 isn't more than 0.3. */
export const exceeds = (amount: number, limit: number) => cents(amount) > cents(limit);
