import { FontSizes } from '@/theme/FontSizes';

/** Whether a font size is already easy to read: the system's text size enlarges it less. */
export const isLarge = (size: number) => size >= FontSizes.fontTitle;

/** Maximum factor by which the system's text size enlarges what is already easy to read. */
export const mostEnlarged = 1.3;
