import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';

import { sendStep } from '../sendStep';

type Declared = { isPEP: boolean; isFATCA: boolean; isOCDE: boolean; isOS: boolean };

/** Sends what the applicant declares. Answers whether the bank has it. */
export function useSendSpecialConditions({ isPEP, isFATCA, isOCDE, isOS }: Declared) {
  const { loading, waitFor } = useLoading();

  async function send(): Promise<boolean> {
    const failure = await sendStep(() =>
      OnboardingService.updateSpecialCondition(isPEP, isFATCA, isOCDE, isOS),
    );
    if (failure) showGenericError();
    return !failure;
  }

  return { loading, sendSpecialConditions: () => waitFor(send()) };
}
