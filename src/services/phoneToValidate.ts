import type { UserPhone } from '@/store/appSlice';

import { UserPhoneService } from './UserPhoneService';

/** The customer's phone if it still has to be validated, else `undefined`. For features that need a validated phone. */
export async function phoneToValidate(): Promise<UserPhone | undefined> {
  const { validated, countryCode, areaCode, number } = await UserPhoneService.phoneDetail();
  return validated ? undefined : { countryCode, areaCode, number, prefix: '15' };
}
