import type { Illustration } from '../Illustration';

/** Every illustration by name, drawn when it is asked for. */
export const illustrations: Readonly<Record<string, () => Illustration>> = {};
