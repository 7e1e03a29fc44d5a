import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { Analytics } from '@/services/Analytics';
import { AuthService } from '@/services/AuthService';
import { changeSender } from '@/services/changeSender';
import { ServiceError } from '@/services/http/ServiceError';
import { singleSender } from '@/services/singleSender';
import { UserPhoneService } from '@/services/UserPhoneService';
import type { PhoneValidation } from '@/services/UserPhoneService.types';
import { AppActions } from '@/store/appSlice';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { ForgotCodeParams, HomeCodeParams, PhoneScreensParams } from './PhoneScreensParams';
import { showWrongCode } from './showWrongCode';

/** Has the bank check the code of a customer. If the answer gets lost, the phone on record tells whether it was right. */
const provePhone = (proof: PhoneValidation & { code: string }) =>
  changeSender({
    send: UserPhoneService.validatePhoneCode,
    async isDone({ areaCode, number }) {
      const phone = await UserPhoneService.phoneDetail();
      return phone.validated === true && `${phone.areaCode}${phone.number}` === `${areaCode}${number}`;
    },
  })(proof);

const isWrong = (error: unknown) => ServiceError.from(error).status === 422;

/** For one code: after a lost answer, the bank refuses it as wrong if it has accepted it before. */
const makeProof = () => singleSender({ send: AuthService.verifyToken, isRepeated: isWrong });

/** Has the bank check the code, then leads back to where it was needed. After a wrong code, a new one must be sent. */
export function useCodeCheck(params: PhoneScreensParams['StepValidationSmsScreen']) {
  const navigation = useNavigation();
  const { loading, waitFor } = useLoading();
  const proof = useRef({ code: '', prove: makeProof() });

  async function validatePhone({ phoneData, validationMethod }: HomeCodeParams, code: string) {
    const validated = provePhone({ ...phoneData, validationMethod, code }).then(() => {
      Analytics.track(Events.VALIDATE_PHONE.ACCION_TELEFONO_VALIDADO_EXITOSAMENTE);
      AppActions.setValidatedPhone({ validatedPhone: true });
      AppActions.setUserPhone({ userPhone: phoneData }); // the customer may have changed it
    });
    try {
      await whileHere(waitFor(validated));
    } catch (error) {
      navigation.navigate('GenericStack', {
        screen: 'StepSelectCodeChannel',
        params: { phoneData, validateFromHome: true },
      });
      if (isWrong(error)) showWrongCode();
      else showGenericError();
      return;
    }
    goHome();
    showMessageInfo(
      getText('OB.stepValidationSms.validatedSuccessfully2'),
      getText('OB.stepValidationSms.validatedSuccessfully1'),
    );
  }

  async function proveIdentity({ dni, validateFromForgotPass }: ForgotCodeParams, code: string) {
    const screen = validateFromForgotPass ? 'ForgotPasswordStep1Screen' : 'ForgotUserScreen';
    if (proof.current.code !== code) proof.current = { code, prove: makeProof() };
    try {
      await whileHere(waitFor(proof.current.prove({ dni, code })));
      navigation.navigate('LoginStack', { screen, params: { validated: true } });
    } catch (error) {
      if (isWrong(error)) {
        navigation.navigate('LoginStack', { screen: 'ForgotSelectorScreen' });
        showWrongCode();
      } else {
        const title = getText('forgotPassword.errorWithValidation');
        showErrorSheet({ title });
      }
    }
  }

  const check = (code: string) =>
    params.validateFromHome ? validatePhone(params, code) : proveIdentity(params, code);

  return { loading, check };
}
