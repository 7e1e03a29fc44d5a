import '@/theme/fields.css';
import '@/theme/pressing.css';

// The index of the package would bring all that native modules need. A build tells when this file has moved.
import registerRootComponent from 'expo/src/launch/registerRootComponent';

import { App } from '@/app/App';
import { galleryIfWanted } from '@/gallery/galleryIfWanted';
import { keepToColumn } from '@/platform/column';

keepToColumn();
registerRootComponent(galleryIfWanted ?? App);
