import { jwtEmail, jwtSms } from '@/constants/storageKeys';
import { getItem, removeItem, setItem } from '@/platform/keychain';

import type { TwoValidations } from './LoanService.types';

/** The bank's proofs that the customer typed the codes from e-mail and SMS, kept until the loan is taken. */
export const loanProofs = {
  keepEmail: (token: string): Promise<void> => setItem(jwtEmail, token),
  keepSms: (token: string): Promise<void> => setItem(jwtSms, token),
  async read(): Promise<TwoValidations> {
    const email = await getItem(jwtEmail);
    const sms = await getItem(jwtSms);
    return { 'X-2FA': `${email ?? ''};${sms ?? ''}` };
  },
  /** Called at every login, since another customer may have logged in. Never fails. */
  async forget(): Promise<void> {
    await Promise.allSettled([jwtEmail, jwtSms].map(removeItem));
  },
};
