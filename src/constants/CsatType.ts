/** The three answers of the satisfaction survey, as they are shown. */
export const CsatType = { MALA: 'Mala', MASO: 'Maso', GENIAL: 'Genial' } as const;
export type CsatType = (typeof CsatType)[keyof typeof CsatType];

/** The values that most analytics events use for these answers. */
export const csatSentAs: Record<CsatType, string> = { Mala: 'mala', Maso: 'regular', Genial: 'buena' };
