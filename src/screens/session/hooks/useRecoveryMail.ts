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

/** Once the phone is proved, the mail goes out, at every return to the screen. `request` answers where it went. */
export function useRecoveryMail(validated: boolean | undefined, request: () => Promise<string>) {
  const isFocused = useIsFocused();
  const { loading, waitFor } = useLoading();
  /** The masked address, while the customer is told of the mail. */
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
