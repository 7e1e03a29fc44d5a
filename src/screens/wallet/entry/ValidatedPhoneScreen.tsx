import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BodyText,
  BorderRadiusCard,
  Clock,
  CodeVerificator,
  ContainerParent,
  Heading,
  LinkText,
  ModalFooterContainer,
  MyButton,
  Title,
} from '@/components';
import type { CodeVerificatorHandle } from '@/components/inputs/CodeVerificator';
import type { ClockHandle } from '@/components/progress/Clock';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { resetTo } from '@/navigation/resetTo';
import { getNetworkState } from '@/platform/network';
import { Analytics } from '@/services/Analytics';
import { showGenericError } from '@/store/showGenericError';
import { Colors } from '@/theme/Colors';

import type { ModoScreenProps } from '../ModoStackParams';
import { useValidatePhone } from './useValidatePhone';

const LENGTH = 6;
const SECONDS = 45;

/** Asks for the code that the wallet has sent to the customer's phone. */
export function ValidatedPhoneScreen({ navigation, route }: ModoScreenProps<'ValidatedPhoneScreen'>) {
  const { data } = route.params;
  const field = useRef<CodeVerificatorHandle>(null);
  const clock = useRef<ClockHandle>(null);
  const [code, setCode] = useState('');
  const [isWrong, setWrong] = useState(false);
  const [canResend, setCanResend] = useState(false);
  const { loading, validatePhone, refreshToken } = useValidatePhone();

  useEffect(() => clock.current?.start(SECONDS), []);

  function offerAnother() {
    setCanResend(true);
    setWrong(false);
  }
  async function confirm() {
    Analytics.track(Events.MODO.ACCION_CONFIRMAR_CODIGO_TEL_MODO);
    setWrong(false);
    if (!(await getNetworkState()).isConnected) return showGenericError(); // the same code can be sent later
    field.current?.clearInput();
    clock.current?.stop();
    const isRight = await validatePhone({ ...data, verificationCode: code });
    if (isRight !== false) {
      // After a lost answer, signing in again shows whether the phone is validated by now.
      const name = isRight ? 'QrScanner' : 'OBModoScreen';
      if (navigation.isFocused()) resetTo(navigation, [{ name }]);
      return;
    }
    setWrong(true);
    clock.current?.start(SECONDS);
  }
  async function resend() {
    Analytics.track(Events.MODO.ACCION_REENVIAR_CODIGO_TEL_MODO);
    if (!(await refreshToken(data))) {
      if (navigation.isFocused()) showGenericError();
      return;
    }
    setWrong(false);
    setCanResend(false);
    clock.current?.start(SECONDS);
  }

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="ValidatedPhoneScreen">
      <BorderRadiusCard>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <Heading align="center" text={getText('modo.enterTheValidationCode')} />
          <View>
            <BodyText align="center" color={Colors.newGray} text={getText('modo.weSendYouACodeInAnSMS')} />
            <Title align="center" text={data.phoneNumber} />
          </View>
          <CodeVerificator ref={field} length={LENGTH} onCodeChange={setCode} />
          {isWrong ? (
            <BodyText
              role="alert"
              accessibilityLiveRegion="assertive"
              align="center"
              color={Colors.error}
              text={getText('modo.theEnteredCode')}
            />
          ) : null}
          <View style={styles.clock}>
            <Clock ref={clock} clockTimeout={SECONDS} onFinish={offerAnother} />
          </View>
          {canResend ? (
            <View style={styles.resend}>
              <Title align="center" text={getText('OB.stepValidationSms.resendQuestion')} />
              <BodyText text={getText('OB.stepValidationSms.resendQuestionCheck')} />
              <LinkText
                align="center"
                text={getText('OB.stepValidationSms.resendCode')}
                onPress={() => void resend()}
                style={styles.link}
              />
            </View>
          ) : null}
        </ScrollView>
        <ModalFooterContainer>
          <MyButton
            label={getText('OB.stepValidationSms.confirm')}
            disabled={code.length < LENGTH}
            onPressButton={() => void confirm()}
            testID="ValidatedPhoneScreen.button"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16, paddingTop: 24 },
  clock: { alignItems: 'center' },
  resend: { alignItems: 'center', gap: 8 },
  link: { paddingVertical: 12 },
});
