import { OnboardingService } from '@/services/OnboardingService';
import { useLoading } from '@/utils/useLoading';

import { sendStep } from '../sendStep';
import { documentBody } from './documentBody';
import { isOnlyAName, showRefusalOfReading } from './refusals';

async function send(): Promise<boolean> {
  const failure = await sendStep(() => OnboardingService.documentData(documentBody()));
  if (!failure || isOnlyAName(failure)) return true;
  showRefusalOfReading(failure);
  return false;
}

/** Sends a document that was read from its photos, and says what the bank has against it. */
export function useSendDNIData() {
  const { loading, waitFor } = useLoading();
  return { loading, sendDNIData: () => waitFor(send()) };
}
