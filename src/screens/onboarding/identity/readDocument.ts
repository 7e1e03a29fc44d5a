import { OnboardingService } from '@/services/OnboardingService';

import type { DniData } from './DniData';
import type { Identity } from './IdentityProvider';

/** Has the bank read the applicant's data from the photos of the document. */
export async function readDocument({ front, back }: Identity): Promise<DniData> {
  const reading = await OnboardingService.getDniInfo({
    front: front?.packed ?? '',
    back: back?.packed ?? '',
  });
  return {
    documentOrderId: reading.orderId,
    number: reading.documentNumber,
    lastNames: reading.lastName,
    names: reading.surName,
    birthDate: reading.birthDate,
    gender: reading.gender,
  };
}
