import { preventAutoHideAsync } from 'expo-splash-screen';
import { useEffect } from 'react';
import { Dimensions, LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { DocumentViewer } from '@/components/overlays/DocumentViewer';
import { ErrorModalModo } from '@/components/overlays/ErrorModalModo';
import { RootBottomModal } from '@/components/overlays/RootBottomModal';
import { RootModal } from '@/components/overlays/RootModal';
import { SpinnerModal } from '@/components/overlays/SpinnerModal';
import { ToastHost } from '@/components/overlays/ToastHost';
import { VideoLoader } from '@/components/overlays/VideoLoader';
import { NetworkInfo } from '@/components/status/NetworkInfo';
import { RUNNING_TEST } from '@/constants/config';
import { engagement } from '@/platform/engagement';
import { onLink } from '@/platform/links';
import { onPressedLink } from '@/platform/push';
import { checkForUpdate } from '@/platform/updates';
import { startStore } from '@/store/startStore';
import { storeHolder } from '@/store/storeHolder';
import { UserPreferencesContextProvider } from '@/store/UserPreferencesContext';

import { DeviceIntegrityCheck } from './DeviceIntegrityCheck';
import { PushNotificationsSetup } from './PushNotificationsSetup';
import { RootBoundary } from './RootBoundary';
import { RootNavigation } from './RootNavigation';
import { restartAfterErrors } from './restartAfterErrors';
import { handleIncomingLink, startUp } from './startUp';

restartAfterErrors();
startStore();
void preventAutoHideAsync(); // hidden by `RootNavigation` once the first screen is drawn
LogBox.ignoreAllLogs(); // keeps warnings off the screen of developers' phones; the console still shows them

/** Browsers measure the safe area later. Without a first value, nothing would be drawn until then. */
const firstMetrics = initialWindowMetrics ?? {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
};

export function App() {
  const { current: store } = storeHolder;
  useEffect(() => {
    if (!RUNNING_TEST) void checkForUpdate();
    startUp().catch(() => undefined); // the app works without the steps that failed
    const follow = (url: string) => void handleIncomingLink(url);
    const unsubscribe = [onLink(follow), onPressedLink(follow)];
    return () => unsubscribe.forEach((stop) => void stop());
  }, []);

  if (!store) return null;
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
      <Provider store={store}>
        <RootBoundary>
          <UserPreferencesContextProvider>
            <RootNavigation />
            <PushNotificationsSetup service={engagement} />
            <DeviceIntegrityCheck />
            <RootModal />
            <RootBottomModal />
            <ErrorModalModo />
            <SpinnerModal />
            <VideoLoader />
            <NetworkInfo />
            <ToastHost />
            <DocumentViewer />
          </UserPreferencesContextProvider>
        </RootBoundary>
      </Provider>
    </SafeAreaProvider>
  );
}
