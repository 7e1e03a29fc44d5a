/** A typed destination of 22 characters is a CBU or CVU; any other is an alias. */
export const isCBU = (text: string): boolean => text.length === 22;
