import { UserPhoneService } from '@/services/UserPhoneService';
import type { UserPhone } from '@/store/appSlice';

/** Loads the phone number that the bank has of the customer. Returns `undefined` on failure. */
export const useGetPhoneDetails = () => ({
  getPhoneDetails: async (): Promise<UserPhone | undefined> => {
    const phone = await UserPhoneService.phoneDetail().catch(() => undefined);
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
