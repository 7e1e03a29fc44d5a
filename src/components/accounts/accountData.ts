import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';

export type AccountDataRow = {
  label: string;
  value: string;
  /** Worth sending on its own. */
  shareable: boolean;
};

/** What somebody needs to know to pay into the customer's account. What is missing has no row. */
export function accountData(account: SavingAccount, alias: string | undefined): AccountDataRow[] {
  const { firstName, lastName, taxInfo } = SessionStore.user;
  const rows: [label: string, value: string | undefined, shareable?: boolean][] = [
    [`${getText('account.accountNumber')}(${account.symbol})`, account.numberAccount],
    [getText('account.cbu'), account.cbu, true],
    [getText('account.alias'), alias, true],
    [getText('account.ownerAccount'), `${firstName} ${lastName}`.trim()],
    [getText('account.documentNumber'), taxInfo.docId],
  ];
  return rows.flatMap(([label, value, shareable = false]) => (value ? [{ label, value, shareable }] : []));
}

/** All of it as one message. */
export const accountDataText = (rows: readonly AccountDataRow[]): string =>
  rows.map(({ label, value }) => `${label}: ${value}\n\n`).join('') + getText('account.companyName');
