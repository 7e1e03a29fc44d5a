import { useState } from 'react';

import { useIsUserEnabledToUseCrypto } from '@/services/crypto/useIsUserEnabledToUseCrypto';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { EnumUserCryptoStatus } from '@/store/crypto';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

import { ActionGrid } from './ActionGrid';
import { MoreActionsMenu } from './MoreActionsMenu';
import { useMainActions } from './useMainActions';

/** What is done most with the peso account, and the way to everything else. */
export function HomeMainButtons({ account }: { account: SavingAccount }) {
  const [menuOpen, setMenuOpen] = useState(false);
  const { checkUserCryptoStatus } = useIsUserEnabledToUseCrypto();
  const cryptoStatus = useStore(({ app }) => app.isUserEnabledToUseCrypto);
  const items = useMainActions(account, {
    onMore() {
      if (cryptoStatus === EnumUserCryptoStatus.WAIT_FOR_RESPONSE) void checkUserCryptoStatus();
      setMenuOpen(true);
    },
    onPhoneNotValidated: noop,
  });
  return (
    <>
      <ActionGrid items={items} />
      <MoreActionsMenu account={account} visible={menuOpen} onClose={() => setMenuOpen(false)} />
    </>
  );
}
