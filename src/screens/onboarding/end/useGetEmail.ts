import { useState } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import { AppActions } from '@/store/appSlice';

import { useLoading } from '@/utils/useLoading';

/** The address that the opening began with. */
export function useGetEmail() {
  const [email, setEmail] = useState('');
  const { loading, waitFor } = useLoading();

  const read = () =>
    OnboardingService.getEmail().then(
      (kept) => setEmail(kept ?? ''),
      () => AppActions.showError({ errorModal: { show: true } }),
    );

  return { email, loading, getEmail: () => waitFor(read()) };
}
