import { useEffect, useEffectEvent, useState } from 'react';

import type { Biometry } from '@/services/readBiometry';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

import { findBiometryToOffer } from './findBiometryToOffer';

/** Checks, when the home opens, whether to suggest login by biometry. Skipped until the phone is validated. */
export function useBiometryOffer() {
  const validatedPhone = useStore((state) => state.app.validatedPhone);
  const [biometryType, setBiometryType] = useState<Biometry>();

  const offer = useEffectEvent(() => {
    if (validatedPhone) findBiometryToOffer().then(setBiometryType, noop);
  });
  useEffect(() => offer(), []);

  return { isPending: biometryType !== undefined, biometryType, close: () => setBiometryType(undefined) };
}
