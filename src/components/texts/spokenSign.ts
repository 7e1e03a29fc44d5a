/** Adds nothing on phones, where a name of its own would cut an amount off its row. */
export const spokenSign = (_: string | number): object | undefined => undefined;
