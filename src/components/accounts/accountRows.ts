import { EnumCurrency } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import type { MepAccountState } from '@/services/DollarMepService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { PictureName } from '@/theme/drawings/DrawingName';
import Formatter from '@/utils/Formatter';

import { accountLook } from './accountLook';

/** The investment account, offered as a row after the customer's own accounts. */
export type InvestmentAccount = Omit<MepAccountState, 'currency'> & { currency: 'MEP'; hasMepAccount: false };

type AccountRow<Raw> = {
  title: string;
  subtitle: string;
  /** The name of a picture. */
  didi: PictureName;
  raw: Raw;
};

/** Returns a row per account, then one for the investment account if the customer has a dollar account. */
export function accountRows(
  accounts: readonly SavingAccount[],
  { mep, amountsVisible }: { mep: MepAccountState | undefined; amountsVisible: boolean },
): AccountRow<SavingAccount | InvestmentAccount>[] {
  const rows: AccountRow<SavingAccount | InvestmentAccount>[] = accounts.map((account) => {
    const { currency = EnumCurrency.ARS, countableBalance } = account;
    const { title, didi } = accountLook(currency);
    const amount = Formatter.currencyWithSpace(countableBalance, currency, 2);
    return { title: amountsVisible ? amount : `${currency} ●●●●`, subtitle: title, didi, raw: account };
  });
  if (mep && accounts.some(({ currency }) => currency === EnumCurrency.USD)) {
    rows.push({
      title: getText('dolarMep.investmentAccount'),
      subtitle: getText('dolarMep.startToInvest'),
      didi: 'invest_didi',
      raw: { ...mep, currency: 'MEP', hasMepAccount: false },
    });
  }
  return rows;
}
