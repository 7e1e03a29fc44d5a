import { useAnswer } from '@/utils/useAnswer';

import { loadFunds } from '../loadFunds';

/** Loads the funds on offer. The list itself says when that has failed. */
export const useGetFunds = () => useAnswer({ about: 'funds', ask: loadFunds });
