import type { DrawingName } from '@/theme/drawings/DrawingName';

/** The drawing of a bank, by the code that the bank's records give it. */
export const bankDidi = (logoName: string | undefined): DrawingName => `banco${logoName || 'OTRO'}`;
