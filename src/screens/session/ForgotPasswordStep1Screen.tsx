import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { SecureInput } from '@/components';
import { getText } from '@/i18n/getText';
import { AuthService } from '@/services/AuthService';

import { usePhoneProof } from './hooks/usePhoneProof';
import { useRecoveryMail } from './hooks/useRecoveryMail';
import type { LoginStackParams } from './LoginStackParams';
import { PersonToRecover } from './PersonToRecover';
import { ConfirmModal } from './widgets/ConfirmModal';
import { DniInput } from './widgets/DniInput';
import { ForgotPage } from './widgets/ForgotPage';

/** Sends a link for a new password by e-mail, once a code to the phone has proved who the customer is. */
export function ForgotPasswordStep1Screen({
  navigation,
  route,
}: NativeStackScreenProps<LoginStackParams, 'ForgotPasswordStep1Screen'>) {
  const [username, setUsername] = useState('');
  const [dni, setDni] = useState('');
  const proof = usePhoneProof('password', { username, dni });
  const mail = useRecoveryMail(route.params?.validated, async () => {
    await PersonToRecover.keep({ username, dni }); // the e-mail may arrive before the bank's answer, or without it
    return AuthService.resetPassword({ username, dni });
  });
  return (
    <>
      <ForgotPage
        text={getText('forgot.passSubtitle')}
        proof={proof}
        loading={mail.loading}
        ready={username !== '' && dni.length >= 7}
        testID="ForgotPasswordStep1Screen"
      >
        <SecureInput
          hidden
          autoComplete="username"
          label={getText('forgot.user')}
          placeholder={getText('forgot.user')}
          value={username}
          error={proof.message !== ''}
          onChange={(text) => {
            proof.clearMessage();
            setUsername(text.trim());
          }}
          testID="ForgotPasswordStep1Screen.inputUser"
        />
        <DniInput
          digits={9}
          value={dni}
          errorMessage={proof.message}
          onChange={(text) => {
            proof.clearMessage();
            setDni(text);
          }}
          testID="ForgotPasswordStep1Screen.inputDNI"
        />
      </ForgotPage>
      <ConfirmModal
        text={getText('preOB.stepOpenEmail.subtitlePassword')}
        address={mail.address}
        onNoMail={navigation.goBack}
        onClose={mail.close}
      />
    </>
  );
}
