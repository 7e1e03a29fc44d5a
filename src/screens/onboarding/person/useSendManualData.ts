import { OnboardingService } from '@/services/OnboardingService';
import SessionStore from '@/store/SessionStore';
import { useLoading } from '@/utils/useLoading';

import type { DniData } from '../identity/DniData';
import { sendStep } from '../sendStep';
import { documentBody } from './documentBody';
import { showRefusalOfTyping } from './refusals';

async function send(document: DniData): Promise<boolean> {
  SessionStore.onboarding.document = document;
  const failure = await sendStep(() => OnboardingService.documentData(documentBody()));
  if (failure) showRefusalOfTyping(failure);
  return !failure;
}

/** Sends a document whose data were typed, and says what the bank has against them. */
export function useSendManualData(document: DniData) {
  const { loading, waitFor } = useLoading();
  return { loading, sendManualData: () => waitFor(send(document)) };
}
