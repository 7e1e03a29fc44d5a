import { DollarMepService } from '@/services/DollarMepService';
import { loadInvestorProfile } from '@/services/investments/loadInvestorProfile';
import { keepAccountsFresh } from '@/services/reloadAccounts';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TooltipService } from '@/services/TooltipService';
import { accountIn } from '@/store/accountIn';
import { noop } from '@/utils/noop';

import { chatLogin } from './chatLogin';
import { checkValidatedPhone } from './checkValidatedPhone';
import { checkWhiteList } from './checkWhiteList';
import { refreshLoans } from './refreshLoans';

/**
 * Loads what the home shows first, and waits only for what the home can't do without. All other calls follow after the
 * accounts: a phone sends no more than five at a time.
 */
export async function prepareHome(): Promise<void> {
  void checkWhiteList();
  const phone = checkValidatedPhone();
  TooltipService.need(({ transfersHelp }) => transfersHelp).catch(noop); // retries what failed at start-up
  const [accounts] = await Promise.all([SavingAccountService.getSavingsAccount(), loadInvestorProfile()]);
  keepAccountsFresh();
  const [first] = accounts;
  if (!first) throw new Error('The customer has no account');
  void refreshLoans(accountIn('ARS', accounts));
  void DollarMepService.getClientAccount(first.account);
  void phone.then(chatLogin);
}
