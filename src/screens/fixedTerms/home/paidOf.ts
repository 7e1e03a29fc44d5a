import { getText } from '@/i18n/getText';
import {
  type FixedTerm,
  BanTotalFixedTermActionType as Instruction,
} from '@/services/FixedTermService.types';

type Deposit = Pick<FixedTerm, 'amountToPay' | 'interest' | 'instruction' | 'statusType'>;

/** What a deposit brings or brought its owner, in a word and an amount. Money that was renewed never arrived. */
export function paidOf({ amountToPay, interest, instruction, statusType }: Deposit) {
  const all = amountToPay + interest;
  if (statusType === 'ACTIVE') return { label: getText('fixedTerms.willReceive'), amount: all };
  if (instruction === Instruction.RENEW_CAPITAL_AND_INTEREST)
    return { label: getText('fixedTerms.renewed'), amount: all };
  const received = instruction === Instruction.RENEW_CAPITAL ? interest : all;
  return { label: getText('fixedTerms.received'), amount: received };
}
