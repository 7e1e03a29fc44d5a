import { HOME } from '@/components/modals/MovableHandle';
import { prefersReducedMotion } from '@/platform/reducedMotion';

export const unseen = { ...HOME, opacity: 0 };

/** How long the words of a note take to appear. */
export const fadeTime = () => (prefersReducedMotion() ? 150 : 1250);
