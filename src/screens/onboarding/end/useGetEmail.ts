import { useState } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';

import { useLoading } from '@/utils/useLoading';

/** The address that the opening began with. */
export function useGetEmail() {
  const [email, setEmail] = useState('');
  const { loading, waitFor } = useLoading();

  const read = () => OnboardingService.getEmail().then((kept) => setEmail(kept ?? ''), showGenericError);

  return { email, loading, getEmail: () => waitFor(read()) };
}
