import type { ReactNode } from 'react';

import type { SavingAccount } from '@/services/SavingAccountService.types';

import { HomeMainButtons } from './actions/HomeMainButtons';
import { HomeUserHeader } from './home/HomeUserHeader';
import { RemunerationRate } from './home/RemunerationRate';
import { UsdAccountActions } from './home/UsdAccountActions';

type PageParts = {
  /** Renders the part above the balance. */
  renderUserHeader: () => ReactNode;
  /** Renders the buttons below the balance. */
  renderActions: (account: SavingAccount, accounts: readonly SavingAccount[]) => ReactNode;
  /** Renders the account's interest rate. No page shows it at present. */
  renderScores: (value: SavingAccount['paidRate']) => ReactNode;
};

/** The parts in which the account pages differ, by currency. Accounts in other currencies have no buttons. */
export const accountRenderConfig: Readonly<Record<string, PageParts>> = {
  ARS: {
    renderUserHeader: () => <HomeUserHeader />,
    renderActions: (account) => <HomeMainButtons account={account} />,
    renderScores: (value) => <RemunerationRate value={value} />,
  },
  USD: {
    renderUserHeader: () => null,
    renderActions: (account, accounts) => <UsdAccountActions account={account} accounts={accounts} />,
    renderScores: () => null,
  },
};
