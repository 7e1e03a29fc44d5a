import { useState } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { base64ToText } from '@/utils/base64';

const loadTyC = async () => base64ToText(await OnboardingService.termAndCond('init-app'));

/** The terms of an opening. Whoever can't be shown them has nothing to accept. */
export function useOnboardingTyCService() {
  const [loading, setLoading] = useState(true);
  const [tycText, setTycText] = useState('');

  async function getTyC() {
    setLoading(true);
    const text = await loadTyC().catch(() => undefined);
    if (text) setTycText(text);
    else showGenericError();
    setLoading(false);
  }

  return { loading, tycText, getTyC };
}
