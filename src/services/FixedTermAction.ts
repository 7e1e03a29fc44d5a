import { getText } from '@/i18n/getText';

import { BanTotalFixedTermActionType as Bank } from './FixedTermService.types';

const FixedTermActionType = {
  CREDIT_IN_ACCOUNT: 0,
  RENEW_CAPITAL: 1,
  RENEW_CAPITAL_AND_INTEREST: 2,
} as const;

const actions = [
  [
    FixedTermActionType.CREDIT_IN_ACCOUNT,
    Bank.CREDIT_IN_ACCOUNT,
    'fixedTerms.fixedTermAction.creditInAccount',
  ],
  [FixedTermActionType.RENEW_CAPITAL, Bank.RENEW_CAPITAL, 'fixedTerms.fixedTermAction.renewCapital'],
  [
    FixedTermActionType.RENEW_CAPITAL_AND_INTEREST,
    Bank.RENEW_CAPITAL_AND_INTEREST,
    'fixedTerms.fixedTermAction.renewCapitalAndinterest',
  ],
] as const;

/** What happens to a deposit when it matures: converts between the app's numbers and the bank's names. */
export const FixedTermAction = {
  FixedTermActionType,

  getDescription(code: number): string {
    const action = actions.find(([own]) => own === code);
    return action ? getText(action[2]) : '';
  },

  /** An unknown name counts as paying the money back into the account. */
  toFixedTermActionCodeByBanTotal: (name: string): number =>
    actions.find(([, bank]) => bank === name)?.[0] ?? FixedTermActionType.CREDIT_IN_ACCOUNT,

  toFixedTermActionCode: (code: number): Bank | '' => actions.find(([own]) => own === code)?.[1] ?? '',
};
