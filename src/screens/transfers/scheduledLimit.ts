/** So many transfers may be scheduled at a time. */
export const SCHEDULED_LIMIT = 3;
