import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { RefreshArea } from '@/components/lists/RefreshArea';
import { useTabBarPlace } from '@/navigation/useTabBarPlace';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showGenericError } from '@/store/showGenericError';
import { PATIENCE_MS } from '@/utils/inTime';
import { whileHere } from '@/utils/whileHere';

import { AccountPageBody, type AccountPageBodyProps } from './AccountPageBody';
import { AccountPageHeader } from './AccountPageHeader';

export type AccountPageProps = {
  account: SavingAccount;
  accounts: readonly SavingAccount[];
  /** Moves the carousel to the account at this index. */
  moveTo: (index: number) => void;
};

/** The home's page of one account. The header scrolls with the content, so that it follows the finger smoothly. */
export function AccountPage({
  account,
  accounts,
  moveTo,
  cardOffer,
}: AccountPageProps & Pick<AccountPageBodyProps, 'cardOffer'>) {
  const { scroller } = useTabBarPlace();
  const [refreshMovements, setRefreshMovements] = useState(false);
  const balanceAskedAt = useRef(0);

  function refresh() {
    setRefreshMovements(true);
    if (Date.now() - balanceAskedAt.current < PATIENCE_MS) return; // customers pull again while the bank is slow
    balanceAskedAt.current = Date.now();
    whileHere(SavingAccountService.refreshAccountsAmount(account.cbu))
      .catch(() => showGenericError())
      .finally(() => {
        balanceAskedAt.current = 0;
      });
  }

  return (
    <RefreshArea onRefresh={refresh}>
      {(control) => (
        <ScrollView
          refreshControl={control}
          keyboardShouldPersistTaps="handled" // also holds for the dialog to change the alias
          style={scroller}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.page}
        >
          <AccountPageHeader account={account} accounts={accounts} moveTo={moveTo} />
          <AccountPageBody
            account={account}
            cardOffer={cardOffer}
            refreshMovements={refreshMovements}
            setRefreshMovements={setRefreshMovements}
          />
        </ScrollView>
      )}
    </RefreshArea>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
