import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Switch } from '@/components/selection/Switch';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { isPersonal } from '@/platform/device';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { SecurePhoneService } from '@/services/SecurePhoneService';

import { EnterCodePage } from './EnterCodePage';
import { SendCodePrompt } from './SendCodePrompt';
import { useSecureOperation } from './useSecureOperation';
import { useSendSecondFactorCode } from './useSendSecondFactorCode';

type Props = {
  /** Turning it on starts the check. */
  visible: boolean;
  /** Runs the operation, with the code or, on a secure phone, with `null`. It is called once and awaited. */
  onSuccess: (secondFactor: SecondFactorToken | null) => unknown;
  /** Called at the end, whatever the result. The parent must turn `visible` off. */
  onClose: () => void;
};

/** Checks the customer's identity before an operation, by a secure phone or a code sent by e-mail. */
export function SecurePhoneModal({ visible, onSuccess, onClose }: Props) {
  const [step, setStep] = useState<'idle' | 'prompt' | 'code'>('idle');
  const [code, setCode] = useState('');
  const [makeSecure, setMakeSecure] = useState(false);
  const { sendingCode, handleSendCode, handleReSendCode, resetSendCodeLoading } = useSendSecondFactorCode();
  const operation = useSecureOperation(onSuccess, close);

  function close() {
    setStep('idle');
    setCode('');
    resetSendCodeLoading();
    onClose();
  }

  const start = useEffectEvent((needsNoCode: boolean) => {
    if (needsNoCode) operation.handlePhoneSecureOperation();
    else setStep('prompt');
  });
  useEffect(() => {
    let isWanted = visible; // customers may leave the page before the key is read
    if (visible) void SecurePhoneService.needsNoCode().then((needsNoCode) => isWanted && start(needsNoCode));
    return () => {
      isWanted = false;
    };
  }, [visible]);

  function sendCode() {
    setMakeSecure(isPersonal && SecurePhoneService.canBecomeSecure());
    setStep('code');
    handleSendCode();
  }

  function confirm() {
    if (makeSecure) operation.handleMakePhoneSecureAndOperate(code);
    else operation.handleSecondFactorOperation(code);
  }

  const label = getText('moreInformation.securePhoneSwitch.label');
  return (
    <>
      <SendCodePrompt
        visible={step === 'prompt'}
        onCancel={close}
        onSend={sendCode}
        testID="SecurePhoneModal.suggestSendCodeModal"
        confirmTestID="SecondFactorModal.sendCode.confirmButton"
      />
      <EnterCodePage
        visible={step === 'code'}
        code={code}
        onCodeChange={setCode}
        loading={sendingCode || operation.processingOperation}
        onBack={operation.processingOperation ? undefined : close}
        onResend={handleReSendCode}
        onConfirm={confirm}
        testID="SecurePhoneModal.enterCodeModal"
      >
        <View style={styles.row}>
          <Title text={label} style={styles.label} />
          <Switch
            accessibilityLabel={label}
            active={makeSecure}
            onToogle={() => setMakeSecure(!makeSecure)}
            testID="SecurePhoneModal.makeSecurePhoneSwitch"
          />
        </View>
        <SecondLine text={getText('moreInformation.securePhoneSwitch.content')} style={styles.content} />
      </EnterCodePage>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { flex: 1 },
  content: { marginTop: 4, marginRight: 64 },
});
