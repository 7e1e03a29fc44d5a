import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppPicture, ContainerParent, Heading, ListItem2, MyButton, Phone, SecondLine } from '@/components';
import { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { Analytics } from '@/services/Analytics';
import { OnboardingService } from '@/services/OnboardingService';
import { endSession } from '@/services/session/endSession';
import type { UserPhone } from '@/store/appSlice';
import { noop } from '@/utils/noop';
import { phoneWithoutPrefix } from '@/utils/texts';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { isMobileNumber } from './isMobileNumber';
import { NumberSheet } from './NumberSheet';
import type { PhoneScreensParams } from './PhoneScreensParams';
import { showPhoneError } from './showPhoneError';
import { takeApplicantNumber } from './takeApplicantNumber';

type Props = {
  navigation: NavigationProp<ParamListBase>;
  route: { params?: PhoneScreensParams['EnterSmsScreen'] };
};

/** Asks for a phone number: that of a customer, who then validates it, or that of an applicant. */
export default function EnterSmsScreen({ navigation, route: { params = {} } }: Props) {
  const { phoneData, validateFromHome = false, goHomeFrom = 'OB' } = params;
  const [phone, setPhone] = useState(phoneData);
  const sheets = useSheets<'wrong' | 'confirm' | 'exhausted'>();
  const { loading, waitFor } = useLoading();
  useEffect(() => {
    if (validateFromHome) return; // a customer has no opening to resume
    OnboardingService.setLastOnboardingStep('OBStepEnterSmsScreen').catch(noop);
  }, [validateFromHome]);

  function leave() {
    sheets.close();
    if (goHomeFrom === 'OB') endSession();
    else goHome();
  }

  const goToPhotos = () => navigation.dispatch(StackActions.replace('OBTakePhotos'));

  async function register(number: UserPhone) {
    const outcome = await whileHere(waitFor(takeApplicantNumber(number))).catch(showPhoneError);
    if (outcome === 'taken') goToPhotos();
    else if (outcome === 'exhausted') sheets.show('exhausted');
  }

  function submit() {
    Analytics.track(Events.VALIDATE_PHONE.CLICK_CONFIRMACION_NUEVO_TELEFONO);
    sheets.closeThen(() => {
      if (!phone) return;
      const number = { ...phone, countryCode: String(phone.countryCode).replace('+', '') };
      if (validateFromHome)
        navigation.navigate('StepSelectCodeChannel', { phoneData: number, validateFromHome });
      else void register(number);
    });
  }

  return (
    <ContainerParent loading={loading} testID="EnterSmsScreen">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Heading text={getText('OB.stepEnterSms.title')} />
        <View style={styles.number}>
          <SecondLine text={getText('OB.stepEnterSms.inputTitle')} />
          <Phone userPhone={phoneData} onPhoneNumber={setPhone} />
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <SecondLine align="center" text={getText('OB.stepEnterSms.msgFooter')} />
        <MyButton
          label={getText('OB.stepEnterSms.continue')}
          onPressButton={() => sheets.show(isMobileNumber(phone) ? 'confirm' : 'wrong')}
          testID="EnterSmsScreen.buttonContinue"
        />
      </View>
      <NumberSheet
        {...sheets.of('wrong')}
        drawing={<AppPicture name="error_cross" size={40} />}
        title={getText('OB.stepEnterSms.error.title')}
        text={getText('OB.stepEnterSms.error.subtitle')}
        testID="EnterSmsScreen.wrongNumber"
      >
        <MyButton inverted label={getText('OB.stepEnterSms.error.goHome')} onPressButton={leave} />
        <MyButton label={getText('OB.stepEnterSms.error.tryAgain')} onPressButton={sheets.close} />
      </NumberSheet>
      <NumberSheet
        {...sheets.of('confirm')}
        title={getText('OB.stepEnterSms.correctPhone')}
        text={phoneWithoutPrefix(phone)}
        testID="EnterSmsScreen.confirmNumber"
      >
        <ListItem2 underline chevron title={getText('OB.stepEnterSms.yes')} onPress={submit} />
        <ListItem2 chevron title={getText('OB.stepEnterSms.no')} onPress={sheets.close} />
      </NumberSheet>
      <NumberSheet
        {...sheets.of('exhausted')}
        title={getText('OB.stepValidationSms.smsNotValidated1')}
        text={getText('OB.stepValidationSms.smsNotValidated2')}
        testID="EnterSmsScreen.exhaustedAttempts"
      >
        <MyButton label={getText('OB.stepEnterSms.continue')} onPressButton={goToPhotos} />
      </NumberSheet>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, padding: 16, paddingTop: 24 },
  number: { gap: 8 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
