import type { UserPhone } from '@/store/appSlice';

import { phoneOrNone } from './phoneOrNone';

/** The customer's phone if it still has to be validated, else `undefined`. For features that need a validated phone. */
export async function phoneToValidate(): Promise<UserPhone | undefined> {
  const { validated, countryCode, areaCode, number } = await phoneOrNone();
  return validated ? undefined : { countryCode, areaCode, number, prefix: '15' };
}
