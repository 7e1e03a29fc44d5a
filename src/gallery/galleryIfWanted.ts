import { lazy } from 'react';

const wanted =
  process.env.EXPO_PUBLIC_GALLERY === 'true' || (__DEV__ && globalThis.location?.pathname === '/gallery');

/** The gallery of the components, shown instead of the app: at /gallery during development, or in a build for it. */
export const galleryIfWanted = wanted ? lazy(() => import('./GalleryRoot')) : undefined;
