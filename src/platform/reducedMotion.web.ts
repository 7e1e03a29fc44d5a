/** Whether the customer has reduced motion in the system's settings. */
export const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
