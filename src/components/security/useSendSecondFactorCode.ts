import { useRef, useState } from 'react';

import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { SecondFactorService } from '@/services/SecondFactorService';
import { prolongSession } from '@/services/session/SessionTimeout';
import { showGenericError } from '@/store/showGenericError';
import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';
import Toast from '@/utils/Toast';

/** Sends the customer a code by e-mail, and another one on request. */
export function useSendSecondFactorCode() {
  const [sendingCode, setSendingCode] = useState(false);
  /** Number of the request that the customer still waits for. Others report nothing. */
  const awaited = useRef(0);

  async function send(isAnother: boolean) {
    if (!prolongSession()) return;
    awaited.current += 1;
    const own = awaited.current;
    const isAwaited = () => own === awaited.current;
    setSendingCode(true);
    await inTime(briefly(SecondFactorService.sendSecondFactor)).then(
      () => isAwaited() && isAnother && Toast.show(getText('payments.codeHasBeenSent')),
      // Without an answer in time, the e-mail may have come all the same.
      (error) => isAwaited() && error instanceof ServiceError && showGenericError(),
    );
    if (isAwaited()) setSendingCode(false);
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
