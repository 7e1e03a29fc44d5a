import { useEffect, useEffectEvent } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import type { ListEntry } from '@/services/OnboardingService.types';
import { showGenericError } from '@/store/showGenericError';

import { useLoading } from '@/utils/useLoading';

type Props = {
  setMaritalStatuses: (statuses: ListEntry[]) => void;
  setLegalSituations: (situations: ListEntry[]) => void;
};

async function load() {
  const maritalStatuses = await OnboardingService.maritalStatus();
  return { maritalStatuses, legalSituations: await OnboardingService.legalSituations() };
}

/** What there is to choose from. It is asked for when its owner first shows. */
export function useGetMaritalAndLegalOptions({ setMaritalStatuses, setLegalSituations }: Props) {
  const { loading, waitFor } = useLoading();

  async function ask() {
    const options = await load().catch(() => undefined);
    if (!options) return showGenericError();
    setMaritalStatuses(options.maritalStatuses);
    setLegalSituations(options.legalSituations);
  }
  const getMaritalAndLegalOptions = () => waitFor(ask());

  const start = useEffectEvent(() => void getMaritalAndLegalOptions());
  useEffect(() => start(), []);

  return { loading, getMaritalAndLegalOptions };
}
