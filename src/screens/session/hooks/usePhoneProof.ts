import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { modalsGone } from '@/components/modals/openModals';
import { AuthService } from '@/services/AuthService';
import { useLoading } from '@/utils/useLoading';

import { type ForgotNotice, type Forgotten, identityFailure, smsFailure } from '../forgotFailure';

type Person = { username: string; dni: string };

/** Masked, or an empty text when the bank knows none. */
async function findPhone(forgotten: Forgotten, { username, dni }: Person): Promise<string> {
  const { hidenPhone } = await (forgotten === 'password'
    ? AuthService.validateUserForgotPassword({ username, dni })
    : AuthService.validateUserForgotUser({ dni }));
  if (typeof hidenPhone !== 'string') throw new Error('The bank says nothing of a phone');
  return hidenPhone;
}

/**
 * Who forgot something proves to be the customer, by a code to the phone on record. The screen that takes the code
 * leads back with the parameter `validated`.
 */
export function usePhoneProof(forgotten: Forgotten, person: Person) {
  const navigation = useNavigation();
  const { loading, waitFor } = useLoading();
  const [message, setMessage] = useState('');
  const [notice, setNotice] = useState<ForgotNotice>();
  /** Masked; there while the customer is asked whether to send the code. */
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
      setMessage(''); // the last failure's
      try {
        const found = await waitFor(findPhone(forgotten, person));
        if (found) setPhone(found);
        else setNotice('phoneNotUsable'); // no code could reach them
      } catch (error) {
        explain(identityFailure(error, forgotten));
      }
    },

    async sendCode() {
      setPhone(undefined);
      try {
        // The question leaves meanwhile: under it the field for the code would get no keyboard.
        await waitFor(Promise.all([AuthService.sendSms({ dni: person.dni }), modalsGone()]));
        if (!navigation.isFocused()) return;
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
