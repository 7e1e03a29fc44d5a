import { apiLevel } from '@/platform/device';

/** Whether the app offers phone top-ups. Android can't read the contacts for them below API level 23. */
export const offersTopUps = apiLevel === undefined || apiLevel >= 23;
