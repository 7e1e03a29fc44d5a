import { useEffect, useEffectEvent, useState } from 'react';

import type { Biometry } from '@/services/readBiometry';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

import { findBiometryToOffer } from './findBiometryToOffer';

/** Once per home, and not before the customer's phone is validated. */
export function useBiometryOffer() {
  const validatedPhone = useStore((state) => state.app.validatedPhone);
  const [biometryType, setBiometryType] = useState<Biometry>();
  const [isPending, setPending] = useState(false);

  const offer = useEffectEvent(async () => {
    if (!validatedPhone) return;
    const biometry = await findBiometryToOffer().catch(noop);
    if (!biometry) return;
    setBiometryType(biometry);
    setPending(true);
  });
  useEffect(() => void offer(), []);

  return { isPending, biometryType, close: () => setPending(false) };
}
