import type { UserPhone } from '@/store/appSlice';
import { areaCodeValidator, phoneNumberValidator } from '@/utils/validators';

/** Whether a number has ten digits and a valid area code: "11", or three or four digits that begin with 2 or 3. */
export function isMobileNumber(phone: UserPhone | undefined): boolean {
  const areaCode = String(phone?.areaCode ?? '');
  return areaCodeValidator(areaCode) && phoneNumberValidator(areaCode, String(phone?.number ?? ''));
}
