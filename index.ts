import { registerRootComponent } from 'expo';

import { App } from '@/app/App';

const wantsGallery = __DEV__ && globalThis.location?.pathname === '/gallery';

if (process.env.EXPO_PUBLIC_GALLERY === 'true' || wantsGallery) {
  void import('@/gallery/registerGallery').then(({ registerGallery }) => registerGallery());
} else {
  registerRootComponent(App);
}
