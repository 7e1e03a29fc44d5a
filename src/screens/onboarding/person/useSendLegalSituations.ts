import { OnboardingService } from '@/services/OnboardingService';
import type { ListEntry } from '@/services/OnboardingService.types';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';

import { sendStep } from '../sendStep';

type Props = { maritalStatus: ListEntry | undefined; legalSituation: ListEntry | undefined };

/** Keeps both choices on the phone until the address goes to the bank. */
export function useSendLegalSituations({ maritalStatus, legalSituation }: Props) {
  const { loading, waitFor } = useLoading();

  async function send(): Promise<boolean> {
    const ids = [String(maritalStatus?.id), String(legalSituation?.id)] as const;
    const failure = await sendStep(() => OnboardingService.saveMaritalStatusAndLegalSituation(...ids));
    if (failure) showGenericError();
    return !failure;
  }

  return { loading, sendLegalSituation: () => waitFor(send()) };
}
