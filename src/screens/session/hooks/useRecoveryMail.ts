import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { getText } from '@/i18n/getText';
import { LOST_ANSWER } from '@/services/carefulSender';
import { ServiceError } from '@/services/http/ServiceError';
import { singleSender } from '@/services/singleSender';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

/** Sends the e-mail whenever the customer returns with a validated phone. `request` resolves to the masked address. */
export function useRecoveryMail(validated: boolean | undefined, request: () => Promise<string>) {
  const isFocused = useIsFocused();
  const { loading, waitFor } = useLoading();
  /** The masked address, or an empty text. Only set while the customer is told about the e-mail. */
  const [address, setAddress] = useState<string>();

  const send = useEffectEvent(async () => {
    let sentTo = '';
    const mail = singleSender<void>({
      async send() {
        sentTo = await request();
      },
      isRepeated: () => false,
    });
    try {
      await whileHere(waitFor(mail()));
      setAddress(sentTo);
    } catch (error) {
      const isLost = ServiceError.from(error).code === LOST_ANSWER;
      const subtitle = getText('lostAnswer.lookIn', { place: getText('modalDeleteAccount.mail') });
      showErrorSheet(
        isLost
          ? { title: getText('lostAnswer.title'), subtitle }
          : { title: getText('forgotPassword.error') },
      );
    }
  });
  useEffect(() => {
    if (isFocused && validated) void send();
  }, [isFocused, validated]);

  return { loading, address, close: () => setAddress(undefined) };
}
