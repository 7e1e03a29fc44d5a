/** Adds nothing on phones, which move the focus between the days by themselves. */
export const dayKeys = (_: (key: string) => boolean) => ({});
