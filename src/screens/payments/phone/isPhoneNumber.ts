/** Whether a number has the ten digits that banks top up: an area code, which is 11 or begins with 2 or 3, and the rest. */
export const isPhoneNumber = (text: string): boolean => /^(11|[23]\d)\d{8}$/.test(text);
