import { useAnswer } from '@/utils/useAnswer';

import { useInTime } from './useInTime';

/** For what the home can do without: see `useInTime`. The question stays the same as long as the page is there. */
export const useQuickAnswer = <Answer>(ask: () => Promise<Answer | null>) =>
  useInTime(useAnswer({ about: 'once', lasts: true, ask }));
