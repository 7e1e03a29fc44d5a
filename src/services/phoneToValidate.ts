import type { UserPhone } from '@/store/appSlice';

import { UserPhoneService } from './UserPhoneService';

/** The customer's phone while it has not been validated, for what may only be done with a validated one. */
export async function phoneToValidate(): Promise<UserPhone | undefined> {
  const { validated, countryCode, areaCode, number } = await UserPhoneService.phoneDetail();
  return validated ? undefined : { countryCode, areaCode, number, prefix: '15' };
}
