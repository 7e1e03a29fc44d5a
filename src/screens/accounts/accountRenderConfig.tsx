import type { ReactNode } from 'react';

import type { SavingAccount } from '@/services/SavingAccountService.types';

import { HomeMainButtons } from './actions/HomeMainButtons';
import { HomeUserHeader } from './home/HomeUserHeader';
import { RemunerationRate } from './home/RemunerationRate';
import { UsdAccountActions } from './home/UsdAccountActions';

type PageParts = {
  /** Over the balance. */
  renderUserHeader: () => ReactNode;
  /** Under the balance. */
  renderActions: (account: SavingAccount, accounts: readonly SavingAccount[]) => ReactNode;
  /** What the account earns, for a page that tells it. */
  renderScores: (value: SavingAccount['paidRate']) => ReactNode;
};

/** What tells the account pages apart, by the account's currency. One that has no row here is only shown. */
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
