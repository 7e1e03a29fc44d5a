import type { UserPhone } from '@/store/appSlice';
import { areaCodeValidator, phoneNumberValidator } from '@/utils/validators';

/**
 * Whether a number has ten digits and a valid area code: "11", or three or four digits that begin with 2 or 3. No number
 * begins with 15: within their area, mobile phones are dialled with it in front.
 */
export function isMobileNumber(phone: UserPhone | undefined): boolean {
  const areaCode = String(phone?.areaCode ?? '');
  const number = String(phone?.number ?? '');
  return areaCodeValidator(areaCode) && phoneNumberValidator(areaCode, number) && !number.startsWith('15');
}
