import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { getText } from '@/i18n/getText';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useLoading } from '@/utils/useLoading';

async function sendMail(request: () => Promise<string>): Promise<string> {
  const address = await request();
  if (!address) throw new Error('The bank names no address');
  return address;
}

/** Sends the e-mail whenever the customer returns with a validated phone. `request` resolves to the masked address. */
export function useRecoveryMail(validated: boolean | undefined, request: () => Promise<string>) {
  const isFocused = useIsFocused();
  const { loading, waitFor } = useLoading();
  /** The masked address, only set while the customer is told about the e-mail. */
  const [address, setAddress] = useState<string>();

  const send = useEffectEvent(async () => {
    try {
      setAddress(await waitFor(sendMail(request)));
    } catch {
      showErrorSheet({ title: getText('forgotPassword.error') });
    }
  });
  useEffect(() => {
    if (isFocused && validated) void send();
  }, [isFocused, validated]);

  return { loading, address, close: () => setAddress(undefined) };
}
