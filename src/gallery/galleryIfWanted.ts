import { lazy } from 'react';

const wanted =
  process.env.EXPO_PUBLIC_GALLERY === 'true' || (__DEV__ && globalThis.location?.pathname === '/gallery');

/** The kit's page in place of the app: at /gallery while developing, or in a build made for it. */
export const galleryIfWanted = wanted ? lazy(() => import('./GalleryRoot')) : undefined;
