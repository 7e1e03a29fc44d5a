import { OnboardingService } from '@/services/OnboardingService';

import type { DniData } from './DniData';

/** The document as the bank reads it from the photos. */
export async function readDocument(pictures: { front: string; back: string }): Promise<DniData> {
  const reading = await OnboardingService.getDniInfo(pictures);
  return {
    documentOrderId: reading.orderId,
    number: reading.documentNumber,
    lastNames: reading.lastName,
    names: reading.surName,
    birthDate: reading.birthDate,
    gender: reading.gender,
  };
}
