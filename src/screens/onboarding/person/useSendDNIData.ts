import { OnboardingService } from '@/services/OnboardingService';

import { sendStep } from '../sendStep';
import { useLoading } from '../useLoading';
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
  const { loading, run } = useLoading();
  return { loading, sendDNIData: () => run(send) };
}
