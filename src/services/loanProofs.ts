import { jwtEmail, jwtSms } from '@/constants/storageKeys';
import { getItem, removeItem, setItem } from '@/platform/keychain';

import type { TwoValidations } from './LoanService.types';

/** What the bank answered to the two codes of who takes a loan, kept until the loan is taken. */
export const loanProofs = {
  keepEmail: (token: string): Promise<void> => setItem(jwtEmail, token),
  keepSms: (token: string): Promise<void> => setItem(jwtSms, token),
  async read(): Promise<TwoValidations> {
    const email = await getItem(jwtEmail);
    const sms = await getItem(jwtSms);
    return { 'X-2FA': `${email ?? ''};${sms ?? ''}` };
  },
  /** For another customer on this phone. It can't fail. */
  async forget(): Promise<void> {
    await Promise.allSettled([jwtEmail, jwtSms].map(removeItem));
  },
};
