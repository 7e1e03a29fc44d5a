import { lazyScreen } from '@/navigation/lazyScreen';

/** The tab beside the login. Few open it, so it comes after what everybody needs. */
export const openingTab = lazyScreen(() => import('@/screens/onboarding/start/PreOBStepEnterEmailScreen'), {
  ground: 'white',
});
