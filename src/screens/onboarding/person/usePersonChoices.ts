import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import type { ListEntry } from '@/services/OnboardingService.types';
import { showGenericError } from '@/store/showGenericError';
import { useLoading } from '@/utils/useLoading';

async function loadLists() {
  const maritalStatuses = await OnboardingService.maritalStatus();
  return { maritalStatuses, legalSituations: await OnboardingService.legalSituations() };
}
type Lists = Awaited<ReturnType<typeof loadLists>>;

/** Loads the options for marital status and occupation, and holds the chosen ones. */
export function usePersonChoices() {
  const [lists, setLists] = useState<Lists>({ maritalStatuses: [], legalSituations: [] });
  const [maritalStatus, onMaritalStatus] = useState<ListEntry>();
  const [legalSituation, onLegalSituation] = useState<ListEntry>();
  const { isFocused } = useNavigation();
  const { loading, waitFor } = useLoading();

  const fail = () => isFocused() && showGenericError();
  const askAgain = () => void waitFor(loadLists()).then(setLists, fail);
  const start = useEffectEvent(askAgain);
  useEffect(() => start(), []);

  return { lists, maritalStatus, legalSituation, onMaritalStatus, onLegalSituation, loading, askAgain };
}
