import { registerRootComponent } from 'expo';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { loadTexts } from '@/i18n/loadTexts';
import { startStore } from '@/store/startStore';

import { Gallery } from './Gallery';

export async function registerGallery(): Promise<void> {
  const { current: store } = startStore();
  await loadTexts();
  if (!store) return;
  registerRootComponent(() => (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <Provider store={store}>
          <Gallery />
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  ));
}
