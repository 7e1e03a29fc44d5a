import { DollarMepService } from '@/services/DollarMepService';
import { tellLoadFailure } from '@/store/tellLoadFailure';
import { useAnswer } from '@/utils/useAnswer';

/** Loads the limits for purchases and sales. No page needs them, since the bank checks every order itself. */
export const useMepLimits = () =>
  useAnswer({ isOptional: true, ask: DollarMepService.getBuyMinValue, onFailure: tellLoadFailure });
