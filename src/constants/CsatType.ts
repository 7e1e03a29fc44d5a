/** The three answers of the satisfaction survey, as they are shown. */
export const CsatType = { MALA: 'Mala', MASO: 'Maso', GENIAL: 'Genial' } as const;
export type CsatType = (typeof CsatType)[keyof typeof CsatType];
