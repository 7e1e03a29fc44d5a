import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomModalMultiple } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { isArsCurrencyCode } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { formatAccount } from '@/utils/formatAccount';

import { AccountDataModal } from '../alias/AccountDataModal';
import { ChangeAliasModal } from '../alias/ChangeAliasModal';
import type { SheetHandle } from '../alias/SheetHandle';
import { UnsubscribeAccountModal } from '../alias/UnsubscribeAccountModal';
import type { ActionItem } from './ActionItem';
import { MoreActionsItem } from './MoreActionsItem';

type Props = { account: SavingAccount; visible: boolean; onClose: () => void };

/** The menu with an account's other actions. Some exist only for peso accounts. */
export function MoreActionsMenu({ account, visible, onClose }: Props) {
  const { navigate } = useNavigation();
  const accountData = useRef<SheetHandle>(null);
  const aliasChange = useRef<SheetHandle>(null);
  const [unsubscribing, setUnsubscribing] = useState(false);
  const isPesos = isArsCurrencyCode(account.currency);
  const params = { account: formatAccount(account) };

  /** Opens a sheet or a screen once the menu has closed. */
  const afterMenu = (next: () => void) => void modalsGone().then(next);

  const items: (ActionItem & { inPesos?: true })[] = [
    {
      inPesos: true,
      didi: 'transferencias',
      name: getText('actions.toTransfer'),
      testID: 'MoreActionsButton.transfer',
      onPressItem: () => navigate('TransferStack', { screen: 'TransfersHomeScreen', params }),
    },
    {
      didi: 'fixedTerm',
      name: getText('actions.createFixedTerm'),
      testID: 'MoreActionsButton.fixedTerm',
      onPressItem: () => navigate('FixedTermsStack', { screen: 'FixedTermsPendingsScreen', params }),
    },
    {
      didi: 'doc',
      name: getText('statements.showStatements'),
      testID: 'MoreActionsButton.showStatements',
      onPressItem: () => navigate('GenericStack', { screen: 'StatementsScreen', params }),
    },
    {
      didi: 'android_share_v_2',
      name: getText('actions.shareAliasCBU'),
      testID: 'MoreActionsButton.shareAlias',
      onPressItem() {
        if (!isPesos) Analytics.track(Events.INTENTION_CHANGE_USD_ALIAS);
        afterMenu(() => accountData.current?.show());
      },
    },
    {
      didi: 'edit',
      name: getText('actions.changeAlias'),
      testID: 'MoreActionsButton.changeAlias',
      onPressItem() {
        if (isPesos) Analytics.track(Events.INTENTION_CHANGE_ARS_ALIAS);
        afterMenu(() => aliasChange.current?.show());
      },
    },
    {
      inPesos: true,
      didi: 'extraccion',
      name: getText('shortcuts.cashExtraction'),
      onPressItem: () => afterMenu(() => navigate('GenericStack', { screen: 'WOCTabStack' })),
    },
    {
      inPesos: true,
      didi: 'search',
      name: getText('explore'),
      testID: 'MoreActionsButton.explore',
      onPressItem: () => navigate('MoreInformationStack', { screen: 'MarketplaceScreen' }),
    },
    {
      didi: 'trash',
      name: getText('actions.delete'),
      testID: 'MoreActionsButton.deleteAccount',
      onPressItem: () => afterMenu(() => setUnsubscribing(true)),
    },
  ];

  return (
    <>
      <BottomModalMultiple visible={visible} onClose={onClose} testID="Menu">
        <View style={styles.menu}>
          {items
            .filter(({ inPesos }) => isPesos || !inPesos)
            .map((item) => (
              <MoreActionsItem
                key={item.name}
                didiRight
                redColor={item.didi === 'trash'}
                item={{
                  ...item,
                  onPressItem() {
                    onClose();
                    item.onPressItem();
                  },
                }}
              />
            ))}
        </View>
      </BottomModalMultiple>
      <AccountDataModal ref={accountData} account={account} />
      <ChangeAliasModal ref={aliasChange} account={account} />
      <UnsubscribeAccountModal visible={unsubscribing} onClose={() => setUnsubscribing(false)} />
    </>
  );
}

const styles = StyleSheet.create({ menu: { paddingBottom: 24 } });
