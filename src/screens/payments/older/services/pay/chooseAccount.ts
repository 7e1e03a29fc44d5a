import type { SelectorHandle } from '@/components/modals/SelectorModal';
import { isArsCurrencyCode } from '@/constants/currencies';
import type { ServiceOrganization } from '@/services/PaymentService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { storedApp } from '@/store/appSlice';

/** Returns the account that pays an organization. Asks customers who have several, and throws if they choose none. */
export async function chooseAccount(
  selector: SelectorHandle | null,
  { allowUsd }: Pick<ServiceOrganization, 'allowUsd'>,
): Promise<SavingAccount> {
  const eligible = storedApp().accounts.filter(({ currency }) => allowUsd || isArsCurrencyCode(currency));
  const [only] = eligible;
  if (!only || !selector) throw new Error('No account can pay it');
  if (eligible.length === 1) return only;
  const options = eligible.map((account) => ({ title: account.name, subtitle: account.alias, account }));
  return (await selector.select('', options)).account;
}
