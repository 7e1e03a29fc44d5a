import { getText } from '@/i18n/getText';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';
import Formatter from '@/utils/Formatter';

import { isShortOfMoney } from '../methods/isShortOfMoney';
import type { PaymentMethodOption } from '../methods/paymentMethodsOf';

const LONGEST_NAME = 20;

function holder(): string {
  const { firstName = '', lastName = '' } = SessionStore.user;
  return `${firstName} ${lastName}`.slice(0, LONGEST_NAME).toUpperCase();
}

const balanceOf = (account: SavingAccount | undefined) =>
  account && account.symbol + Formatter.currencyWithSpace(account.availableBalance, '');

/** Returns the texts on a card, from top to bottom. A method that the shop doesn't take shows fewer of them. */
export function faceTexts(item: PaymentMethodOption, account: SavingAccount | undefined, amount: number) {
  const { kind, active, card } = item;
  const digits = card && `**** ${card.last_digits}`;
  const isShort = isShortOfMoney(item, account, amount);
  const common = {
    tag: isShort
      ? getText('modo.insufficientFounds')
      : getText(kind === 'ACCOUNT' ? 'modo.CA' : `modo.${kind}`),
    isShort,
    second: active ? undefined : getText('modo.paymentUnavailable'),
    isSecondFramed: !active,
    label: undefined,
    value: undefined,
    foot: undefined,
    end: undefined,
  };
  if (kind === 'ACCOUNT') {
    const foot = `${getText('modo.ctaN')}: ${account?.numberAccount ?? ''}`;
    if (!active) return { ...common, foot };
    return { ...common, label: getText('modo.moneyOnAccount'), value: balanceOf(account), foot };
  }
  if (kind === 'DEBIT') {
    if (!active) return { ...common, foot: digits };
    return {
      ...common,
      second: digits,
      label: getText('modo.availableOnAccount'),
      value: balanceOf(account),
      foot: `${getText('payments.expiration')}: ${card?.expiry ?? ''}`,
    };
  }
  if (!active) return { ...common, end: card?.expiry };
  return { ...common, value: `****  ******  *${card?.last_digits}`, foot: holder(), end: card?.expiry };
}
