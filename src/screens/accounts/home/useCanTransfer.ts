import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { briefly } from '@/utils/openCalls';
import { useAnswer } from '@/utils/useAnswer';

import { useInTime } from './useInTime';

/**
 * Whether an account can send money yet: only `false` means no. `undefined` while the page waits for the answer. Unlike
 * elsewhere on the home, a late answer counts at once: new customers have to know before they try.
 */
export function useCanTransfer(account: SavingAccount): boolean | null | undefined {
  const known = useAnswer({
    about: account.cbu,
    isFixed: true,
    ask: () => briefly(() => SavingAccountService.transferEnabled(account)),
  });
  const inTime = useInTime(known);
  return inTime === null ? (known.answer ?? null) : inTime;
}
