import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

import { useInTime } from './useInTime';

/** Loads data that the home can do without. Ignores a late answer: see `useInTime`. */
export const useQuickAnswer = <Answer>(ask: () => Promise<Answer | null>) =>
  useInTime(useAnswer({ lasts: true, ask: () => briefly(ask) }));
