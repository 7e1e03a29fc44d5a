import { CreditCardsService } from '@/services/CreditCardsService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { CreditCardRequestDraft } from '@/store/CreditCardRequestDraft';
import { openPdf } from '@/utils/openPdf';

/** Opens the terms of the card, which contain the customer's account and the delivery address. */
export async function openTermAndCond(
  { address, cardTypes }: CreditCardRequestDraft,
  account: SavingAccount | undefined,
): Promise<void> {
  if (!address || !cardTypes || !account) throw new Error('The request is not whole');
  const zipCode = 'postalCode' in address ? address.postalCode : address.zipCode;
  const path = await CreditCardsService.termAndCond(
    { ...address, zipCode },
    'AMEX',
    account.account,
    cardTypes.type,
  );
  await openPdf(path);
}

export const openPriceAnnexes = async (): Promise<void> => openPdf(await CreditCardsService.annexesPrice());
