import SessionStore from '@/store/SessionStore';

import { FixedTermAction } from './FixedTermAction';
import type { FixedTerm } from './FixedTermService.types';
import type { FixedTermTicketRequest } from './TemplateService.types';

type Deposit = Pick<
  FixedTerm,
  | 'number'
  | 'capital'
  | 'interest'
  | 'tna'
  | 'currencyCode'
  | 'instruction'
  | 'creationDate'
  | 'expirationDate'
  | 'operationDate'
>;

/** Returns the request for a deposit's receipt. */
export const fixedTermTicketOf = (deposit: Deposit): FixedTermTicketRequest => ({
  operationNumber: deposit.number,
  expirationDate: deposit.expirationDate,
  interests: deposit.interest,
  constitutionDate: deposit.creationDate,
  amount: deposit.capital,
  currency: deposit.currencyCode,
  tnaPercent: deposit.tna,
  operationDate: deposit.operationDate,
  actionToEnd: FixedTermAction.getDescription(
    FixedTermAction.toFixedTermActionCodeByBanTotal(deposit.instruction),
  ),
  affidavit: SessionStore.help.fixedTerms?.legalTextReceipt,
});
