import { getText } from '@/i18n/getText';
import { UserPhoneService } from '@/services/UserPhoneService';
import type { UserPhone } from '@/store/appSlice';
import { showErrorSheet } from '@/store/showErrorSheet';

/** Loads the phone number that the bank has of the customer. On failure shows an error and returns `undefined`. */
export const useGetPhoneDetails = () => ({
  getPhoneDetails: async (): Promise<UserPhone | undefined> => {
    const phone = await UserPhoneService.phoneDetail().catch(() => undefined);
    if (!phone) showErrorSheet({ title: getText('loans.phoneError') });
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
