import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, ModalWithClose, MyButton, useLargeLetters } from '@/components';
import { modalsGone } from '@/components/modals/openModals';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { OnboardingService } from '@/services/OnboardingService';
import { clearOnboarding } from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import { bringReferral } from '../bringReferral';
import type { OnboardingStepRoute } from './resumeSteps';

type Props = {
  visible: boolean;
  lastStep?: OnboardingStepRoute;
  onClose: () => void;
  /** Called once the applicant has given up the interrupted opening. */
  onRestart?: () => void;
};

/** Offers to go on with an opening that was interrupted. Only "Empezar de nuevo" gives it up. */
export function ResumeOnboardingModal({ visible, lastStep, onClose, onRestart = noop }: Props) {
  const navigation = useNavigation();
  const stacked = useLargeLetters();

  async function resume() {
    onClose();
    const token = await OnboardingService.getOnboardingToken();
    void bringReferral().catch(noop);
    Analytics.track(Events.OB.OB_RESUME);
    if (lastStep) navigation.navigate('OBStack', { screen: lastStep, params: { token } });
  }

  async function restart() {
    onClose();
    clearOnboarding();
    Analytics.track(Events.OB.OB_RESTART);
    await OnboardingService.setLastOnboardingStep('').catch(noop);
    await modalsGone();
    onRestart();
  }

  return (
    <ModalWithClose hideCloseButton visible={visible} onPressClose={onClose} testID="ResumeOnboardingModal">
      <View style={styles.content}>
        <Heading align="center" text={getText('preOB.stepEmail.resumeOBModal.title')} />
        <BodyText align="center" text={getText('preOB.stepEmail.resumeOBModal.subtitle')} />
        <View style={[styles.buttons, stacked && styles.stacked]}>
          <MyButton
            inverted
            label={getText('preOB.stepEmail.resumeOBModal.initNewOB')}
            onPressButton={() => void restart()}
            styles={!stacked && styles.button}
          />
          <MyButton
            label={getText('preOB.stepEmail.resumeOBModal.resume')}
            onPressButton={() => void resume()}
            styles={!stacked && styles.button}
          />
        </View>
      </View>
    </ModalWithClose>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8 },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 8 },
  stacked: { flexDirection: 'column', gap: 0 },
  button: { flex: 1 },
});
