import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';

export type AccountDataRow = {
  label: string;
  value: string;
  /** Whether the value can be shared on its own. */
  shareable: boolean;
};

/** Returns what others need to pay into the customer's account. A missing value gets no row. */
export function accountData(account: SavingAccount): AccountDataRow[] {
  const { firstName, lastName, taxInfo } = SessionStore.user;
  const rows: [label: string, value: string | undefined, shareable?: boolean][] = [
    [`${getText('account.accountNumber')}(${account.symbol})`, account.numberAccount],
    [getText('account.cbu'), account.cbu, true],
    [getText('account.alias'), account.alias, true],
    [getText('account.ownerAccount'), `${firstName} ${lastName}`.trim()],
    [getText('account.documentNumber'), taxInfo.docId],
  ];
  return rows.flatMap(([label, value, shareable = false]) => (value ? [{ label, value, shareable }] : []));
}

/** Joins the rows into one message to share. */
export const accountDataText = (rows: readonly AccountDataRow[]): string =>
  rows.map(({ label, value }) => `${label}: ${value}\n\n`).join('') + getText('account.companyName');
