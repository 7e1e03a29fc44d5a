import { useState } from 'react';

import { VerifyPhoneModal } from '@/components';
import { useIsUserEnabledToUseCrypto } from '@/navigation/crypto/useIsUserEnabledToUseCrypto';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { EnumUserCryptoStatus } from '@/store/crypto';
import { useStore } from '@/store/useStore';

import { ActionGrid } from './ActionGrid';
import { MoreActionsMenu } from './MoreActionsMenu';
import { useMainActions } from './useMainActions';

/** The peso account's buttons: the most frequent actions, and the menu with all others. */
export function HomeMainButtons({ account }: { account: SavingAccount }) {
  const [menuOpen, setMenuOpen] = useState(false);
  const [reminding, setReminding] = useState(false);
  const { checkUserCryptoStatus } = useIsUserEnabledToUseCrypto();
  const cryptoStatus = useStore(({ app }) => app.isUserEnabledToUseCrypto);
  const items = useMainActions(account, {
    onMore() {
      if (cryptoStatus === EnumUserCryptoStatus.WAIT_FOR_RESPONSE) void checkUserCryptoStatus();
      setMenuOpen(true);
    },
    onPhoneNotValidated: () => setReminding(true),
  });
  return (
    <>
      <ActionGrid items={items} />
      <MoreActionsMenu account={account} visible={menuOpen} onClose={() => setMenuOpen(false)} />
      <VerifyPhoneModal validationModo skips="0" visible={reminding} onClose={() => setReminding(false)} />
    </>
  );
}
