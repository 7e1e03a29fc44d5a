import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';

import { modalsGone } from '@/components/modals/openModals';
import { jwtEmailToken } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { KeychainStore } from '@/services/KeychainStore';
import { SecondFactorService } from '@/services/SecondFactorService';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import SessionStore from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';
import { noop } from '@/utils/noop';

import { EnterCodePage } from './EnterCodePage';
import { SendCodePrompt } from './SendCodePrompt';
import { useSendSecondFactorCode } from './useSendSecondFactorCode';

/** The typed code; `null` on a secure phone, which needs none; `undefined` when the customer cancelled. */
export type SecondFactorOutcome = SecondFactorToken | null | undefined;

export type SecondFactorModalHandle = {
  getToken(): Promise<SecondFactorOutcome>;
  /** Asks for a code even on a secure phone, and stores the token that the bank signs for it. */
  getTokenWhen2FaIsForced(): Promise<void>;
};

async function exchange(record: SecondFactorToken): Promise<void> {
  try {
    const { token } = await SecondFactorService.validateSecondFactor(record);
    await KeychainStore.set(jwtEmailToken, token);
  } catch {
    showErrorSheet({
      title: getText('secondFactorModal.exchangeError.title'),
      subtitle: getText('secondFactorModal.exchangeError.subtitle'),
    });
  }
}

/** Asks for the second factor, for screens that send it themselves. For a whole operation, use `SecurePhoneModal`. */
export function SecondFactorModal({ ref }: { ref: Ref<SecondFactorModalHandle> }) {
  const [step, setStep] = useState<'idle' | 'prompt' | 'code'>('idle');
  const [code, setCode] = useState('');
  const answer = useRef<(outcome: SecondFactorOutcome) => void>(noop);
  const { sendingCode, handleSendCode, handleReSendCode, resetSendCodeLoading } = useSendSecondFactorCode();

  function end(outcome: SecondFactorOutcome) {
    setStep('idle');
    resetSendCodeLoading();
    answer.current(outcome);
  }

  useImperativeHandle(ref, () => {
    function ask() {
      answer.current(undefined); // cancels an earlier request that is still open
      setCode('');
      void modalsGone().then(() => setStep('prompt'));
      return new Promise<SecondFactorOutcome>((resolve) => {
        answer.current = resolve;
      });
    }
    return {
      getToken: async () => ((await SecurePhoneService.needsNoCode()) ? null : ask()),
      async getTokenWhen2FaIsForced() {
        const record = await ask();
        if (record) await exchange(record);
      },
    };
  }, []);

  // Closing the screen cancels the request.
  useEffect(() => () => answer.current(undefined), []);

  function sendCode() {
    setStep('code');
    handleSendCode();
  }

  return (
    <>
      <SendCodePrompt
        visible={step === 'prompt'}
        onCancel={() => end(undefined)}
        onSend={sendCode}
        testID="MyModal"
        confirmTestID="MyModal.confirmButton"
      />
      <EnterCodePage
        visible={step === 'code'}
        code={code}
        onCodeChange={setCode}
        loading={sendingCode}
        onBack={() => end(undefined)}
        onResend={handleReSendCode}
        onConfirm={() => end({ token: code, value: SessionStore.user.email, channel: 'EMAIL' })}
        testID="SecondFactorModal.enterCodeModal"
      />
    </>
  );
}
