import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ContainerParent } from '@/components/layout/ContainerParent';
import { Pager } from '@/components/lists/Pager';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { timeout } from '@/utils/wait';

import { AccountPage } from './home/AccountPage';

/** The home: one page per account, side by side. */
export function AccountScreen() {
  const accounts = useStore((state) => state.app.accounts);
  const [page, setPage] = useState(0);

  async function moveTo(index: number) {
    await timeout(500);
    setPage(Math.min(index, accounts.length - 1));
  }

  return (
    <ContainerParent
      withPaddingTop
      withPaddingBottom={false}
      backgroundColor={Colors.dodgerBlue}
      testID="AccountScreen"
    >
      <Pager page={page} onPage={setPage} style={styles.pages}>
        {accounts.map((account) => (
          <AccountPage
            key={account.cbu}
            account={account}
            accounts={accounts}
            moveTo={(index) => void moveTo(index)}
          />
        ))}
      </Pager>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ pages: { flex: 1 } });
