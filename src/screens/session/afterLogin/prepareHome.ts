import { SavingAccountService } from '@/services/SavingAccountService';
import { clearCache } from '@/store/SessionStore';

import { chatLogin } from './chatLogin';
import { checkValidatedPhone } from './checkValidatedPhone';
import { checkWhiteList } from './checkWhiteList';

/** Brings what the home shows at once. Nobody waits for what it can do without. */
export async function prepareHome(): Promise<void> {
  void checkWhiteList();
  void checkValidatedPhone();
  const [account] = await SavingAccountService.getSavingsAccount();
  if (!account) throw new Error('The customer has no account');
  await chatLogin();
  clearCache();
}
