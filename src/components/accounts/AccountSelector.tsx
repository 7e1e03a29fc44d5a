import type { Ref } from 'react';
import { View } from 'react-native';

import { DropDown, type DropDownHandle } from '@/components/selection/DropDown';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import type { FormattedAccount } from '@/utils/formatAccount';
import { noop } from '@/utils/noop';

import { AccountView } from './AccountView';

type Props = {
  accounts: readonly FormattedAccount[];
  /** Index of the account selected initially. */
  selected?: number | undefined;
  /** Called with the selected account: initially, after a tap, and when `accounts` change. */
  onSelectAccount?: ((account: FormattedAccount, index: number) => void) | undefined;
  mref?: Ref<DropDownHandle>;
  showTitle?: boolean | undefined;
  title?: string | undefined;
};

/** A drop-down to choose the account that pays. Only older pages use it. */
export const AccountSelector = ({
  accounts,
  selected = 0,
  onSelectAccount = noop,
  mref,
  showTitle = true,
  title = getText('account.selectAccount'),
}: Props) => (
  <View style={{ gap: 8 }}>
    {showTitle ? <BodyText text={title} /> : null}
    <DropDown
      ref={mref}
      items={accounts}
      selected={selected}
      renderItem={(account) => <AccountView account={account} />}
      onSelectItem={onSelectAccount}
    />
  </View>
);
