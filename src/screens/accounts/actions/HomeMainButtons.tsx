import { useState } from 'react';

import type { SavingAccount } from '@/services/SavingAccountService.types';
import { noop } from '@/utils/noop';

import { ActionGrid } from './ActionGrid';
import { MoreActionsMenu } from './MoreActionsMenu';
import { useMainActions } from './useMainActions';

/** What is done most with the peso account, and the way to everything else. */
export function HomeMainButtons({ account }: { account: SavingAccount }) {
  const [menuOpen, setMenuOpen] = useState(false);
  const items = useMainActions(account, {
    onMore: () => setMenuOpen(true),
    onPhoneNotValidated: noop,
  });
  return (
    <>
      <ActionGrid items={items} />
      <MoreActionsMenu account={account} visible={menuOpen} onClose={() => setMenuOpen(false)} />
    </>
  );
}
