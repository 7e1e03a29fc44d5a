import type { DrawingName } from '@/theme/drawings/DrawingName';

/** A bank's logo, by the `logoName` in our bank's records. */
export const bankDidi = (logoName: string | undefined): DrawingName => `banco${logoName || 'OTRO'}`;
