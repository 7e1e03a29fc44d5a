import { useRef, useState } from 'react';

import { getText } from '@/i18n/getText';
import { SecondFactorService } from '@/services/SecondFactorService';
import { showGenericError } from '@/store/showGenericError';
import Toast from '@/utils/Toast';

/** Sends the customer a code by e-mail, and another one on request. */
export function useSendSecondFactorCode() {
  const [sendingCode, setSendingCode] = useState(false);
  /** Number of the request that the customer still waits for. Others report nothing. */
  const awaited = useRef(0);

  async function send(isAnother: boolean) {
    awaited.current += 1;
    const own = awaited.current;
    const whileAwaited = (tell: () => void) => () => {
      if (own === awaited.current) tell();
    };
    setSendingCode(true);
    await SecondFactorService.sendSecondFactor().then(
      whileAwaited(() => isAnother && Toast.show(getText('payments.codeHasBeenSent'))),
      whileAwaited(showGenericError),
    );
    whileAwaited(() => setSendingCode(false))();
  }

  return {
    sendingCode,
    handleSendCode: () => void send(false),
    handleReSendCode: () => void send(true),
    resetSendCodeLoading() {
      awaited.current += 1;
      setSendingCode(false);
    },
  };
}
