import type { UserPhone } from '@/store/appSlice';
import { areaCodeValidator, phoneNumberValidator } from '@/utils/validators';

/** Ten digits in all, and an area code that exists: "11", or three or four digits from 2 or 3 on. */
export function isMobileNumber(phone: UserPhone | undefined): boolean {
  const areaCode = String(phone?.areaCode ?? '');
  return areaCodeValidator(areaCode) && phoneNumberValidator(areaCode, String(phone?.number ?? ''));
}
