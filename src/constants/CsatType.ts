/** The three answers of the satisfaction survey, as they are shown. */
export const CsatType = { MALA: 'Mala', MASO: 'Maso', GENIAL: 'Genial' } as const;
export type CsatType = (typeof CsatType)[keyof typeof CsatType];

/** What most events call them. */
export const csatSentAs: Record<CsatType, string> = { Mala: 'mala', Maso: 'regular', Genial: 'buena' };
