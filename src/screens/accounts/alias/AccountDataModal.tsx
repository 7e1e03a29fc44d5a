import { type Ref, useImperativeHandle, useState } from 'react';

import { AccountDataSheet } from '@/components/accounts/AccountDataSheet';
import { accountData } from '@/components/accounts/accountData';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';

import type { SheetHandle } from './SheetHandle';

type Props = { account: SavingAccount; ref?: Ref<SheetHandle> };

/** A sheet with an account's data. */
export function AccountDataModal({ account, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const hide = () => setVisible(false);

  useImperativeHandle(ref, () => ({
    show() {
      if (account.alias) void SavingAccountService.refreshAlias(account.cbu);
      else void SavingAccountService.loadDetails(account);
      setVisible(true);
    },
    hide,
  }));
  return <AccountDataSheet visible={visible} details={accountData(account)} onClose={hide} />;
}
