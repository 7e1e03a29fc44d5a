import { useState } from 'react';

import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { EnumAccountStatus, type SavingAccount } from '@/services/SavingAccountService.types';

/** Controls the notice about a blocked dollar account, which appears on every visit of its page. */
export function useBlockedAccountModal(
  selected: SavingAccount | undefined,
  goToAccount: (index: number) => void,
) {
  const [toldOf, setToldOf] = useState<string>();
  if (toldOf && toldOf !== selected?.cbu) setToldOf(undefined);

  const { CREDIT_BLOCK, TOTAL_BLOCK } = EnumAccountStatus;
  const isTotal = selected?.status === TOTAL_BLOCK;
  const isBlocked = selected?.currency === EnumCurrency.USD && (isTotal || selected.status === CREDIT_BLOCK);

  function close() {
    setToldOf(selected?.cbu);
    if (isTotal) goToAccount(0);
  }
  return {
    isPending: isBlocked && toldOf !== selected.cbu,
    title: getText(
      isTotal ? 'blockedAccountModal.TOTAL_BLOCK.title' : 'blockedAccountModal.CREDIT_BLOCK.title',
    ),
    close,
  };
}
