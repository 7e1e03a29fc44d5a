/** The codes whose payments got lost on their way back. One that the wallet then calls used was paid by them. */
export const unsureCodes = new Set<string>();
