import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';

import { closeModals } from '@/components/modals/openModals';
import { DYNAMIC_LYNKS_HOST, DYNAMIC_LYNKS_HOST_DEV } from '@/constants/config';
import type { RootStackParams } from '@/navigation/RootStackParams';
import { onLink } from '@/platform/links';
import { endSession } from '@/services/session/endSession';
import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';

const prefixes = [DYNAMIC_LYNKS_HOST, DYNAMIC_LYNKS_HOST_DEV, 'lumonet://user'];

const config: LinkingOptions<RootStackParams>['config'] = {
  initialRouteName: 'RootStack', // placed below the linked screen, for Back
  screens: {
    ForgotPasswordStep2Screen: 'password/recovery/:token',
    OBStepWelcomeBackSplashScreen: 'validate/email/:token',
    OBStepCreateUserScreen: 'onboarding/:dni/credentials/:onboardingId/token/:token',
  },
};

const opensScreen = (url: string) =>
  prefixes.some(
    (prefix) => url.startsWith(prefix) && getStateFromPath(url.slice(prefix.length), config) !== undefined,
  );

/** The links that open a screen without a login. All others are deep links: see `DeepLinks`. */
export const AppLinkingConfig: LinkingOptions<RootStackParams> = {
  prefixes,
  config,
  /** Follows a link once open sheets are closed. A link that is pressed during a login cancels that login. */
  subscribe: (open) =>
    onLink((url) => {
      const isLoggingIn = storeHolder.current?.getState().app.videoLoader;
      if (!isLoggingIn && !SessionStore.user.token) return open(url);
      if (!opensScreen(url)) return;
      if (isLoggingIn) endSession();
      void closeModals().then((isFree) => isFree && open(url));
    }),
};
