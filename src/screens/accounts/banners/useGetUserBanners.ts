import { UserPhoneService } from '@/services/UserPhoneService';

import { useQuickAnswer } from '../home/useQuickAnswer';

/** The banners that the bank switched on for this customer; nothing while that isn't known. */
export const useGetUserBanners = () => useQuickAnswer(UserPhoneService.getBannersAvailable);
