import { useAnswer } from '@/utils/useAnswer';

import { loadFunds } from '../loadFunds';

/** Loads the funds on offer. Without them, customers still see what they have. */
export const useGetFunds = () => useAnswer({ isOptional: true, ask: loadFunds });
