import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';

import {
  AlertModal,
  BodyText,
  ContainerParent,
  Environment,
  HtmlText,
  MyButton,
  PageTitle,
  TextInput,
} from '@/components';
import { useEmailCheck } from '@/components/inputs/useEmailCheck';
import { referralSuccessBody } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import { bringFeature } from '@/navigation/lateFeatures';
import { exitApp } from '@/platform/exitApp';
import * as storage from '@/platform/storage';
import { useHelp } from '@/store/useHelp';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';
import { validateEmail } from '@/utils/validators';
import { whileHere } from '@/utils/whileHere';

import { findLastStep, findOpening } from './findOpening';
import { ReferralCodeInput } from './ReferralCodeInput';
import { ResumeOnboardingModal } from './ResumeOnboardingModal';
import type { OnboardingStepRoute } from './resumeSteps';
import { showStartError } from './showStartError';
import { startOpening } from './startOpening';

/** The tab beside the login, where an opening begins with an e-mail address, or an interrupted one is resumed. */
export default function PreOBStepEnterEmailScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [email, setEmail] = useState('');
  const emailCheck = useEmailCheck(email);
  const { loading, waitFor } = useLoading();
  const [isClosed, setClosed] = useState(false);
  const [offer, setOffer] = useState<{ lastStep: OnboardingStepRoute; onRestart?: () => void }>();
  const [benefit, setBenefit] = useState<string>();
  const { disabled_header, disabled_body } = useHelp().login ?? {};

  const showBenefit = () =>
    void storage.getItem(referralSuccessBody).then((text) => setBenefit(text ?? undefined), noop);

  const visit = useEffectEvent(() => {
    let isHere = true;
    void bringFeature('OBStack'); // loads the next steps while the address is typed
    void findOpening().then(({ isClosed, lastStep }) => {
      if (!isHere) return;
      if (isClosed) return setClosed(true);
      showBenefit();
      if (lastStep) setOffer((shown) => shown ?? { lastStep });
    });
    return () => {
      isHere = false;
      setOffer(undefined);
    };
  });
  // Not a `useFocusEffect`: if the React Compiler skipped this component, every redraw would ask the bank again.
  useEffect(() => {
    if (isFocused) return visit();
  }, [isFocused]);

  async function send() {
    try {
      await whileHere(waitFor(startOpening(email)).finally(() => setEmail('')));
      navigation.navigate('OBStack', { screen: 'PreOBStepOpenEmailScreen', params: { currentMail: email } });
    } catch (error) {
      void showStartError(error, () => navigation.navigate('RootStack', { screen: 'LoginScreen' }), {
        CONFLICT: 'OB.errors.invalidMail',
      });
    }
  }

  /** Sends the address. An interrupted opening would be lost by that, so the applicant is asked about it first. */
  async function askAndSend() {
    Keyboard.dismiss();
    const lastStep = await whileHere(waitFor(findLastStep()));
    if (lastStep) setOffer({ lastStep, onRestart: () => void send() });
    else await send();
  }

  const canSend = validateEmail(email);
  return (
    <ContainerParent loading={loading} testID="PreOBStepEnterEmailScreen">
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.referral}>
          <ReferralCodeInput onSetValidCode={showBenefit} />
        </View>
        <Environment />
        {benefit ? (
          <HtmlText align="center" size={FontSizes.fontMin} html={benefit} style={styles.benefit} />
        ) : null}
        <PageTitle text={getText('preOB.stepEmail.title')} />
        <BodyText align="center" color={Colors.newGray} text={getText('preOB.stepEmail.subtitle')} />
        <TextInput
          autoCorrect={false}
          autoComplete="email"
          inputMode="email"
          disabled={loading}
          placeholder={getText('email')}
          value={email}
          onChange={(text) => setEmail(text.trim())}
          {...emailCheck}
          onSubmitEditing={() => {
            if (canSend) void askAndSend();
          }}
          styles={styles.email}
          testID="PreOB.email"
        />
        <View style={styles.room} />
        <MyButton
          label={getText('preOB.stepEmail.sendEMail')}
          disabled={!canSend}
          onPressButton={() => void askAndSend()}
          testID="PreOB.sendEmail"
        />
      </ScrollView>
      <AlertModal
        showAlertModal={isClosed}
        title={disabled_header}
        subtitle={disabled_body}
        didi="alert_2"
        onClose={exitApp}
        onLink={() => setClosed(false)}
        onPressButton={exitApp}
      />
      <ResumeOnboardingModal {...offer} visible={offer !== undefined} onClose={() => setOffer(undefined)} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  /** Puts the button at the same height as that of the login, which has a link below it. */
  content: { flexGrow: 1, gap: 4, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 76 },
  /** Reserves the space of the referral code, which appears only once the bank has allowed it. */
  referral: { minHeight: 50, marginBottom: 48 },
  benefit: { marginBottom: 16 },
  email: { marginTop: 32 },
  room: { flexGrow: 1, minHeight: 16 },
});
