import { useState } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import { noop } from '@/utils/noop';

/** What the applicant chose beside the document. */
export function useGetMaritalAndLegalSituation() {
  const [choices, setChoices] = useState<{ maritalStatus: string | null; legalSituation: string | null }>({
    maritalStatus: '',
    legalSituation: '',
  });
  const getMaritalAndLegalStatus = () =>
    OnboardingService.getMaritalStatusAndLegalSituation().then(setChoices, noop);
  return { ...choices, getMaritalAndLegalStatus };
}
