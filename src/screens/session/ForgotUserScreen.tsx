import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { AuthService } from '@/services/AuthService';

import { usePhoneProof } from './hooks/usePhoneProof';
import { useRecoveryMail } from './hooks/useRecoveryMail';
import type { LoginStackParams } from './LoginStackParams';
import { ConfirmModal } from './widgets/ConfirmModal';
import { DniInput } from './widgets/DniInput';
import { ForgotPage } from './widgets/ForgotPage';

/** Sends the user name by e-mail, once a code to the phone has proved who the customer is. */
export function ForgotUserScreen({ route }: NativeStackScreenProps<LoginStackParams, 'ForgotUserScreen'>) {
  const [dni, setDni] = useState('');
  const proof = usePhoneProof('user', { username: '', dni });
  const mail = useRecoveryMail(route.params?.validated, () => AuthService.forgotUsername({ dni }));
  return (
    <>
      <ForgotPage
        text={getText('forgot.userSubtitle')}
        proof={proof}
        loading={mail.loading}
        ready={dni.length >= 7}
        testID="ForgotUserScreen"
      >
        <DniInput
          digits={8}
          value={dni}
          errorMessage={proof.message}
          onFocus={proof.clearMessage}
          onChange={(text) => {
            proof.clearMessage();
            setDni(text);
          }}
          testID="ForgotUserScreen.inputDNI"
        />
      </ForgotPage>
      <ConfirmModal
        text={getText('preOB.stepOpenEmail.subtitle')}
        address={mail.address}
        onClose={mail.close}
      />
    </>
  );
}
