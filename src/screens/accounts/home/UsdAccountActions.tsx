import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { useInvestments } from '@/navigation/investments/useInvestments';
import { Analytics } from '@/services/Analytics';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { formatAccount } from '@/utils/formatAccount';

import { ActionGrid } from '../actions/ActionGrid';
import type { ActionItem } from '../actions/ActionItem';
import { MoreActionsMenu } from '../actions/MoreActionsMenu';
import { DollarQuote } from './DollarQuote';

type Props = { account: SavingAccount; accounts: readonly SavingAccount[] };

const { HOME_MAIN_BUTTONS } = Events;

/** The part of the dollar page below the balance: dollar prices, buttons and the menu. */
export function UsdAccountActions({ account, accounts }: Props) {
  const { navigate } = useNavigation();
  const { openInvestments, openDolarMep } = useInvestments();
  const [menuOpen, setMenuOpen] = useState(false);

  const items: ActionItem[] = [
    {
      didi: 'transferMoney',
      name: getText('actions.toTransfer'),
      testID: 'UsdAccountActions.buttonTransfer',
      onPressItem: () =>
        navigate('TransferStack', {
          screen: 'TransfersHomeScreen',
          params: { account: formatAccount(account) },
        }),
    },
    {
      didi: 'investmentsWhite',
      name: getText('dolarMep.investments'),
      onPressItem() {
        Analytics.track(HOME_MAIN_BUTTONS.CLICK_CA_USD_INVERSIONES);
        openInvestments();
      },
    },
    {
      didi: 'mep',
      greenLabel: getText('notLimit'),
      name: getText('accountScreen.buttons.dolarMep'),
      testID: 'UsdAccountActions.buttonDolarMep',
      onPressItem() {
        Analytics.track(HOME_MAIN_BUTTONS.CLICK_BOTONERA_DOLAR_MEP_CUENTA_USD);
        void openDolarMep();
      },
    },
    {
      didi: 'moreActions',
      name: getText('actions.more'),
      testID: 'UsdAccountActions.buttonMoreActions',
      onPressItem: () => setMenuOpen(true),
    },
  ];

  return (
    <>
      <DollarQuote account={account} accounts={accounts} />
      <ActionGrid items={items} />
      <MoreActionsMenu account={account} visible={menuOpen} onClose={() => setMenuOpen(false)} />
    </>
  );
}
