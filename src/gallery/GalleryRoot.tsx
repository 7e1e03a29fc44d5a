import { Suspense, use } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { loadTexts } from '@/i18n/loadTexts';
import { startStore } from '@/store/startStore';
import { storeHolder } from '@/store/storeHolder';

import { Gallery } from './Gallery';
import { largeLetters } from './largeLetters';

startStore();
largeLetters();
const texts = loadTexts();

function Ready() {
  use(texts);
  return <Gallery />;
}

export default function GalleryRoot() {
  const { current: store } = storeHolder;
  if (!store) return null;
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <Suspense>
          <Ready />
        </Suspense>
      </Provider>
    </SafeAreaProvider>
  );
}
