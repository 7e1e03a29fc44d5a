import '@/theme/contrast.css';
import '@/theme/fields.css';
import '@/theme/pressing.css';

// The package's index would also load what only native modules need. If this file moves, the build fails.
import registerRootComponent from 'expo/src/launch/registerRootComponent';

import { App } from '@/app/App';
import { galleryIfWanted } from '@/gallery/galleryIfWanted';
import { keepToColumn } from '@/platform/column';

keepToColumn();
registerRootComponent(galleryIfWanted ?? App);
