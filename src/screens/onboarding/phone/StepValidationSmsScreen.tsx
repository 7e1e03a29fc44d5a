import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Clock, CodeVerificator, ContainerParent, MyButton, TextView } from '@/components';
import type { CodeVerificatorHandle } from '@/components/inputs/CodeVerificator';
import type { ClockHandle } from '@/components/progress/Clock';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import ScreenNames from '@/navigation/ScreenNames';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { phoneWithoutPrefix } from '@/utils/texts';

import type { PhoneScreensParams } from './PhoneScreensParams';
import { ResendOffer } from './ResendOffer';
import { Resends } from './Resends';
import { SupportOffer } from './SupportOffer';
import { useCodeCheck } from './useCodeCheck';

const LENGTH = 4;
const SECONDS = 50;

/** Takes the code that proves a phone. */
export default function StepValidationSmsScreen({
  navigation,
  route: { params },
}: NativeStackScreenProps<PhoneScreensParams, 'StepValidationSmsScreen'>) {
  const field = useRef<CodeVerificatorHandle>(null);
  const clock = useRef<ClockHandle>(null);
  const [code, setCode] = useState('');
  const [timeIsUp, setTimeIsUp] = useState(false);
  const [resends, setResends] = useState(0);
  const { loading, check } = useCodeCheck(params);
  const number = params.validateFromHome ? params.phoneData.number : undefined;

  useEffect(() => {
    clock.current?.start(SECONDS);
    if (number !== undefined) void Resends.read(number).then(setResends);
  }, [number]);

  function confirm() {
    Analytics.track(Events.VALIDATE_PHONE.CLICK_CONFIRMACION_CODIGO_TELEFONO);
    field.current?.clearInput();
    setCode('');
    void check(code);
  }

  function retry() {
    if (params.validateFromHome) {
      void Resends.write(params.phoneData.number, resends + 1);
      navigation.navigate('StepSelectCodeChannel', { phoneData: params.phoneData, validateFromHome: true });
    } else {
      navigation.getParent()?.navigate('LoginStack', { screen: ScreenNames.LoginStack.ForgotSelectorScreen });
    }
  }

  return (
    <ContainerParent loading={loading} testID="StepValidationSmsScreen">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TextView
          semiBold
          align="center"
          color={Colors.mineShaft}
          text={getText('OB.stepValidationSms.title')}
        />
        <View>
          <TextView
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.mineShaft}
            text={getText(
              params.validationMethod === 'sms'
                ? 'OB.stepValidationSms.sentTo'
                : 'OB.stepValidationSms.called',
            )}
          />
          <TextView
            bold
            align="center"
            size={FontSizes.fontSubTitle}
            color={Colors.mineShaft}
            text={
              params.validateFromHome ? phoneWithoutPrefix(params.phoneData) : `+54 ${params.hiddenPhone}`
            }
          />
        </View>
        <CodeVerificator ref={field} length={LENGTH} onCodeChange={setCode} />
        <View style={styles.clock}>
          <Clock ref={clock} clockTimeout={SECONDS} onFinish={() => setTimeIsUp(true)} />
        </View>
        {timeIsUp && params.validateFromHome && resends >= Resends.allowed ? <SupportOffer /> : null}
        {timeIsUp && !(params.validateFromHome && resends >= Resends.allowed) ? (
          <ResendOffer
            align={params.validateFromHome ? 'left' : 'center'}
            hint={getText(
              params.validateFromHome
                ? 'OB.stepValidationSms.resendQuestionCheck'
                : 'OB.stepValidationSms.resendQuestionForgot',
            )}
            onRetry={retry}
          />
        ) : null}
      </ScrollView>
      <View style={styles.footer}>
        <MyButton
          label={getText('OB.stepValidationSms.confirm')}
          disabled={code.length < LENGTH}
          onPressButton={confirm}
          testID="StepValidationSmsScreen.button"
        />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 24 },
  clock: { alignItems: 'center' },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
