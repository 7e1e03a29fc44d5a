import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { useAnswer } from '@/utils/useAnswer';

import { useInTime } from './useInTime';

/**
 * Whether money can move from an account yet: it can unless the bank says `false`. `undefined` while the page waits for
 * the answer. A late one counts at once: a new customer has to know before they try.
 */
export function useCanTransfer(account: SavingAccount): boolean | null | undefined {
  const known = useAnswer({
    about: 'once',
    lasts: true,
    ask: () => SavingAccountService.transferEnabled(account),
  });
  const inTime = useInTime(known);
  return inTime === null ? (known.answer ?? null) : inTime;
}
