import { needInvestorProfile } from '@/services/investments/needInvestorProfile';
import { loadMepAccount } from '@/services/investments/needMepAccount';
import { keepAccountsFresh } from '@/services/reloadAccounts';
import { SavingAccountService } from '@/services/SavingAccountService';
import { TooltipService } from '@/services/TooltipService';
import { accountIn } from '@/store/accountIn';
import { showGenericError } from '@/store/showGenericError';
import { inTime } from '@/utils/inTime';
import { noop } from '@/utils/noop';
import { briefly } from '@/utils/openCalls';

import { chatLogin } from './chatLogin';
import { checkValidatedPhone } from './checkValidatedPhone';
import { checkWhiteList } from './checkWhiteList';
import { refreshLoans } from './refreshLoans';

/**
 * Asks the investments' service what the app needs later, one question after the other: a phone has only five
 * connections, and they would all be taken if that service hung.
 */
async function askInvestments(profile: Promise<string>, phone: Promise<void>): Promise<void> {
  await profile.catch(noop);
  await loadMepAccount();
  await phone;
  await chatLogin();
}

/**
 * Loads what the home shows first, and waits only for what the home can't do without. All other calls follow after the
 * accounts: a phone sends no more than five at a time.
 */
export async function prepareHome(): Promise<void> {
  void checkWhiteList();
  const phone = checkValidatedPhone();
  const profile = briefly(() => needInvestorProfile({ isAnew: true }));
  profile.catch(noop); // reported below, unless the accounts fail to load: the login then reports that instead
  const accounts = await SavingAccountService.getSavingsAccount();
  keepAccountsFresh();
  void briefly(TooltipService.loadTooltip); // the bank may have changed limits and legal texts since the app was started
  if (accounts.length === 0) throw new Error('The customer has no account');
  void refreshLoans(accountIn('ARS', accounts));
  void askInvestments(profile, phone);
  // A profile that takes long isn't missing: the home opens without it, and no error lies over what comes next.
  const isKnown = await inTime(profile.then(Boolean, () => false)).catch(() => true);
  if (!isKnown) showGenericError();
}
