import type { LinkingOptions } from '@react-navigation/native';

import { DYNAMIC_LYNKS_HOST, DYNAMIC_LYNKS_HOST_DEV } from '@/constants/config';
import type { RootStackParams } from '@/navigation/RootStackParams';

/** The links that open a screen of the root directly, without a session. */
export const AppLinkingConfig: LinkingOptions<RootStackParams> = {
  prefixes: [DYNAMIC_LYNKS_HOST, DYNAMIC_LYNKS_HOST_DEV, 'lumonet://user'],
  config: {
    initialRouteName: 'RootStack', // stands below, for the way back
    screens: {
      ForgotPasswordStep2Screen: 'password/recovery/:token',
      OBStepWelcomeBackSplashScreen: 'validate/email/:token',
      OBStepCreateUserScreen: 'onboarding/:dni/credentials/:onboardingId/token/:token',
    },
  },
};
