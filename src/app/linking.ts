import { getStateFromPath, type LinkingOptions } from '@react-navigation/native';

import { DYNAMIC_LYNKS_HOST, DYNAMIC_LYNKS_HOST_DEV } from '@/constants/config';
import type { RootStackParams } from '@/navigation/RootStackParams';
import { onLink } from '@/platform/links';
import { endSession } from '@/services/session/endSession';
import { storedApp } from '@/store/appSlice';

import { linkTurn } from './linkTurn';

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
  /** Follows a link when it is its turn. A link that is pressed during a login cancels that login. */
  subscribe: (open) =>
    onLink((url) => {
      if (!opensScreen(url)) return;
      if (storedApp().videoLoader) endSession();
      void linkTurn().then((isNext) => isNext && open(url));
    }),
};
