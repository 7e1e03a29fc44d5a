import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { modalsGone } from '@/components/modals/openModals';
import { AuthService } from '@/services/AuthService';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { type ForgotNotice, type Forgotten, identityFailure, smsFailure } from '../forgotFailure';

type Person = { username: string; dni: string };

/** Returns the customer's masked phone number, or an empty text when the bank has none. */
async function findPhone(forgotten: Forgotten, { username, dni }: Person): Promise<string> {
  const { hidenPhone } = await (forgotten === 'password'
    ? AuthService.validateUserForgotPassword({ username, dni })
    : AuthService.validateUserForgotUser({ dni }));
  return hidenPhone;
}

/**
 * Proves who the customer is by a code to their phone, after they forgot their user name or password. The screen that
 * asks for the code returns with the parameter `validated`.
 */
export function usePhoneProof(forgotten: Forgotten, person: Person) {
  const navigation = useNavigation();
  const { loading, waitFor } = useLoading();
  const [message, setMessage] = useState('');
  const [notice, setNotice] = useState<ForgotNotice>();
  /** The masked number, only set while the customer is asked whether to send the code. */
  const [phone, setPhone] = useState<string>();

  function explain(failure: ReturnType<typeof smsFailure>) {
    if ('notice' in failure) setNotice(failure.notice);
    else setMessage(failure.message);
  }

  return {
    loading,
    message,
    clearMessage: () => setMessage(''),
    notice,
    closeNotice: () => setNotice(undefined),
    phone,
    closePhone: () => setPhone(undefined),

    async identify() {
      setMessage(''); // clears the error of an earlier try
      try {
        const found = await whileHere(waitFor(findPhone(forgotten, person)));
        if (found) setPhone(found);
        else setNotice('phoneNotUsable'); // there is no number to send a code to
      } catch (error) {
        explain(identityFailure(error, forgotten));
      }
    },

    async sendCode() {
      setPhone(undefined);
      try {
        // Also waits for the modal to close: until then, the field for the code on the next screen can't get the focus.
        await whileHere(waitFor(Promise.all([AuthService.sendSms({ dni: person.dni }), modalsGone()])));
        navigation.navigate('GenericStack', {
          screen: 'StepValidationSmsScreen',
          params: {
            hiddenPhone: phone,
            dni: person.dni,
            validationMethod: 'sms',
            validateFromForgotPass: forgotten === 'password',
            validateFromForgotUser: forgotten === 'user',
          },
        });
      } catch (error) {
        explain(smsFailure(error));
      }
    },
  };
}

export type PhoneProof = ReturnType<typeof usePhoneProof>;
