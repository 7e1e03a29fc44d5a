import { useState } from 'react';

import { OnboardingService } from '@/services/OnboardingService';
import { AppActions } from '@/store/appSlice';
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
    else AppActions.showError({ errorModal: { show: true } });
    setLoading(false);
  }

  return { loading, tycText, getTyC };
}
