import { StyleSheet, View } from 'react-native';

import { accountRenderConfig } from '../accountRenderConfig';
import { AccountBalanceCard } from './AccountBalanceCard';
import type { AccountPageProps } from './AccountPage';
import { AccountTitleBar } from './AccountTitleBar';
import { HomeUserHeader } from './HomeUserHeader';

/** The blue header of an account page: the greeting or the account's name, the balance and the buttons. */
export function AccountPageHeader({ account, accounts, moveTo }: AccountPageProps) {
  const { renderUserHeader, renderActions } = accountRenderConfig[account.currency] ?? {};
  const userHeader = renderUserHeader?.();
  const actions = renderActions?.(account, accounts);
  return (
    <View style={styles.header}>
      {userHeader || account !== accounts[0] ? null : <HomeUserHeader />}
      {userHeader ?? <AccountTitleBar currency={account.currency} />}
      <AccountBalanceCard account={account} accounts={accounts} moveTo={moveTo} />
      {actions ? <View style={styles.actions}>{actions}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 8, paddingBottom: 20 },
  actions: { paddingTop: 8 },
});
