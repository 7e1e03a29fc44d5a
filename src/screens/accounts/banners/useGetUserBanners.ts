import { UserPhoneService } from '@/services/UserPhoneService';

import { useAnswer } from './useAnswer';

/** The banners that the bank switched on for this customer; nothing while that isn't known. */
export const useGetUserBanners = () => useAnswer(UserPhoneService.getBannersAvailable);
