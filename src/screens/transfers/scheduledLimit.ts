/** How many transfers can be scheduled at a time. */
export const SCHEDULED_LIMIT = 3;
