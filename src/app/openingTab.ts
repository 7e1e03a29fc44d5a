import { lazyScreen } from '@/navigation/lazyScreen';

/** The tab beside the login, for opening an account. Loaded lazily, since few visitors need it. */
export const openingTab = lazyScreen(() => import('@/screens/onboarding/start/PreOBStepEnterEmailScreen'), {
  ground: 'white',
});
