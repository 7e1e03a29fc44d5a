import { HOME } from '@/components/modals/MovableHandle';
import { prefersReducedMotion } from '@/platform/reducedMotion';

export const unseen = { ...HOME, opacity: 0 };

/** Returns how long the text of a note takes to fade in, in milliseconds. */
export const fadeTime = () => (prefersReducedMotion() ? 150 : 1250);
