import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Clock, CodeVerificator, ContainerParent, Heading, MyButton, TextView } from '@/components';
import type { CodeVerificatorHandle } from '@/components/inputs/CodeVerificator';
import type { ClockHandle } from '@/components/progress/Clock';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import type { UserPhone } from '@/store/appSlice';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { phoneWithoutPrefix } from '@/utils/texts';

import { NoCodeHelp } from './NoCodeHelp';
import type { PhoneScreensParams } from './PhoneScreensParams';
import { Resends } from './Resends';
import { useCodeCheck } from './useCodeCheck';

const LENGTH = 4;
const SECONDS = 50;

/** Asks for the code that was sent to the customer's phone, and has it checked. */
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
  const phone = params.validateFromHome ? params.phoneData : undefined;
  const number = phone?.number;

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

  function chooseAgain(phoneData: UserPhone) {
    void Resends.write(phoneData.number, resends + 1);
    navigation.navigate('StepSelectCodeChannel', { phoneData, validateFromHome: true });
  }

  const startAgain = () => navigation.getParent()?.navigate('LoginStack', { screen: 'ForgotSelectorScreen' });

  return (
    <ContainerParent loading={loading} testID="StepValidationSmsScreen">
      <HoldBack while={loading} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Heading align="center" text={getText('OB.stepValidationSms.title')} />
        <View>
          <TextView
            {...small}
            text={getText(
              params.validationMethod === 'sms'
                ? 'OB.stepValidationSms.sentTo'
                : 'OB.stepValidationSms.called',
            )}
          />
          <TextView
            {...small}
            bold
            text={params.validateFromHome ? phoneWithoutPrefix(phone) : `+54 ${params.hiddenPhone}`}
          />
        </View>
        <CodeVerificator ref={field} length={LENGTH} onCodeChange={setCode} />
        <View style={styles.clock}>
          <Clock ref={clock} clockTimeout={SECONDS} onFinish={() => setTimeIsUp(true)} />
        </View>
        {timeIsUp ? (
          <NoCodeHelp
            resends={phone && resends}
            onRetry={() => (phone ? chooseAgain(phone) : startAgain())}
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

const small = { align: 'center', size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 24 },
  clock: { alignItems: 'center' },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
