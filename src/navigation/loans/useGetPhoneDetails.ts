import { phoneOrNone } from '@/services/phoneOrNone';
import type { UserPhone } from '@/store/appSlice';

/** Loads the phone number that the bank has of the customer, if any. Returns `undefined` on failure. */
export const useGetPhoneDetails = () => ({
  getPhoneDetails: async (): Promise<UserPhone | undefined> => {
    const phone = await phoneOrNone().catch(() => undefined);
    return (
      phone && {
        countryCode: phone.countryCode,
        areaCode: phone.areaCode,
        number: phone.number,
        prefix: '15',
      }
    );
  },
});
