/** A phone moves from day to day by itself. */
export const dayKeys = (_: (key: string) => boolean) => ({});
