import { getText } from '@/i18n/getText';
import { UserPhoneService } from '@/services/UserPhoneService';
import type { UserPhone } from '@/store/appSlice';
import { showErrorSheet } from '@/store/showErrorSheet';

/** The phone on record. When it can't be read the customer is told, and nothing comes back. */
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
