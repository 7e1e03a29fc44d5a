import { CreditCardsService } from '@/services/CreditCardsService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { CreditCardRequestDraft } from '@/store/CreditCardRequestDraft';

/** Saves the terms of the card, which contain the customer's account and the delivery address. Returns their path. */
export async function saveTermAndCond(
  { address, cardTypes }: CreditCardRequestDraft,
  account: SavingAccount | undefined,
): Promise<string> {
  if (!address || !cardTypes || !account) throw new Error('The request is not whole');
  const zipCode = 'postalCode' in address ? address.postalCode : address.zipCode;
  return CreditCardsService.termAndCond({ ...address, zipCode }, 'AMEX', account.account, cardTypes.type);
}
