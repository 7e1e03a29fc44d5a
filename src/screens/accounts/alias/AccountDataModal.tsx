import { type Ref, useImperativeHandle, useState } from 'react';

import { AccountDataSheet } from '@/components/accounts/AccountDataSheet';
import { type AccountDataRow, accountData } from '@/components/accounts/accountData';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';

import type { SheetHandle } from './SheetHandle';

type Props = { account: SavingAccount; ref?: Ref<SheetHandle> };

/** A sheet with an account's data. Reads them whenever it opens, because the alias may just have changed. */
export function AccountDataModal({ account, ref }: Props) {
  const [showModal, setShowModal] = useState(false);
  const [details, setDetails] = useState<AccountDataRow[]>([]);
  const hide = () => setShowModal(false);

  useImperativeHandle(ref, () => ({
    show() {
      setDetails(accountData(account, SessionStore.alias[account.cbu]));
      setShowModal(true);
    },
    hide,
  }));
  return <AccountDataSheet visible={showModal} details={details} onClose={hide} />;
}
