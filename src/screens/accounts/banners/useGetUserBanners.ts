import { UserPhoneService } from '@/services/UserPhoneService';

import { useQuickAnswer } from '../home/useQuickAnswer';

/** Loads the banners that the bank has enabled for this customer: `undefined` while loading, `null` if that fails. */
export const useGetUserBanners = () => useQuickAnswer(UserPhoneService.getBannersAvailable);
