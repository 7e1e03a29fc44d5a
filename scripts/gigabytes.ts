import { totalmem } from 'node:os';

/** The memory of this machine, or of the container, in GB. */
export const gigabytes =
  Math.min(totalmem(), process.constrainedMemory() || Number.POSITIVE_INFINITY) / 2 ** 30;
