/** Stands for the parameters of a stack whose feature has not been built: any screen, any record. */
export type LaterStackParams = Record<string, object | undefined>;
