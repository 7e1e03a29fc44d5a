import { useState } from 'react';

import type { ListEntry } from '@/services/OnboardingService.types';

import { useGetMaritalAndLegalOptions } from './useGetMaritalAndLegalOptions';

/** Marital status and occupation: what there is to choose from, and what was chosen. */
export function usePersonChoices() {
  const [maritalStatuses, setMaritalStatuses] = useState<ListEntry[]>([]);
  const [legalSituations, setLegalSituations] = useState<ListEntry[]>([]);
  const [maritalStatus, onMaritalStatus] = useState<ListEntry>();
  const [legalSituation, onLegalSituation] = useState<ListEntry>();
  const { loading, getMaritalAndLegalOptions } = useGetMaritalAndLegalOptions({
    setMaritalStatuses,
    setLegalSituations,
  });
  return {
    lists: { maritalStatuses, legalSituations },
    maritalStatus,
    legalSituation,
    onMaritalStatus,
    onLegalSituation,
    loading,
    askAgain: () => void getMaritalAndLegalOptions(),
  };
}
