import { isPhoneNumber } from './isPhoneNumber';

/** Leaves out the country code, 54, and the 9 that marks mobile phones. Returns other numbers as they are. */
export function localNumber(digits: string): string {
  const local = digits.replace(/^549?/, '');
  return isPhoneNumber(local) ? local : digits;
}
