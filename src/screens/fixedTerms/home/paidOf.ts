import { getText } from '@/i18n/getText';
import {
  type FixedTerm,
  BanTotalFixedTermActionType as Instruction,
} from '@/services/FixedTermService.types';

type Deposit = Pick<FixedTerm, 'amountToPay' | 'interest' | 'instruction' | 'statusType'>;

/** Returns what a deposit pays or paid, as a label and an amount; or what is renewed, if nothing is paid out. */
export function paidOf({ amountToPay, interest, instruction, statusType }: Deposit) {
  const runs = statusType === 'ACTIVE';
  const all = amountToPay + interest;
  if (instruction === Instruction.RENEW_CAPITAL_AND_INTEREST)
    return { label: getText(runs ? 'fixedTerms.willRenew' : 'fixedTerms.renewed'), amount: all };
  return {
    label: getText(runs ? 'fixedTerms.willReceive' : 'fixedTerms.received'),
    amount: instruction === Instruction.RENEW_CAPITAL ? interest : all,
  };
}
