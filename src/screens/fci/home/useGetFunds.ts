import { useAnswer } from '@/utils/useAnswer';

import { loadFunds } from '../loadFunds';

/** The funds on offer. A missing list says so itself. */
export const useGetFunds = () => useAnswer({ about: 'funds', ask: loadFunds });
