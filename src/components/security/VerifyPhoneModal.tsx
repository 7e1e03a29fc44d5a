import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { BottomModal } from '@/components/modals/BottomModal';
import { modalsGone } from '@/components/modals/openModals';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { Events } from '@/constants/Events';
import { phoneSkips } from '@/constants/storageKeys';
import { getText } from '@/i18n/getText';
import * as storage from '@/platform/storage';
import { Analytics } from '@/services/Analytics';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { noop } from '@/utils/noop';

import { ConfirmPhoneNumberModal } from './ConfirmPhoneNumberModal';
import { PhoneValidator } from './PhoneValidator';

const SKIPS_ALLOWED = 2;

type Props = {
  visible: boolean;
  onClose: () => void;
  /** How often this customer has put off the validation, as stored under `phoneSkips`. */
  skips: string;
  /** Whether the reminder precedes a payment with the wallet. Closing it then doesn't count as a skip. */
  validationModo?: boolean | undefined;
};

/** Reminds customers to validate their phone. They can put it off twice. */
export function VerifyPhoneModal({ visible, onClose, skips, validationModo = false }: Props) {
  const userPhone = useStore(({ app }) => app.userPhone);
  const [step, setStep] = useState<'reminder' | 'between' | 'question'>('reminder');
  const left = SKIPS_ALLOWED - Number(skips);
  const isForced = !validationModo && left <= 0;

  function countSkip() {
    if (validationModo || isForced) return;
    storage.setItem(phoneSkips(SessionStore.user.dni), String(Number(skips) + 1)).catch(noop);
  }
  function putOff() {
    countSkip();
    onClose();
  }

  /** Replaces the reminder with the question. `onClose` waits for the answer, so that nothing opens in between. */
  async function validate() {
    Analytics.track(Events.VALIDATE_PHONE.CLICK_VALIDAR_TELEFONO_AHORA);
    countSkip();
    setStep('between');
    await modalsGone();
    setStep('question');
  }
  function end() {
    setStep('reminder');
    onClose();
  }

  const isAsking = visible && step === 'question';
  const question = { userPhone, onClose: end };
  return (
    <>
      <BottomModal
        showGreyHeader
        visible={visible && step === 'reminder'}
        onClose={isForced ? undefined : putOff}
        testID="VerifyPhoneModal"
      >
        <View style={styles.content}>
          <Heading align="center" text={getText('verifyPhoneModal.title')} />
          <BodyText
            align="center"
            text={getText(validationModo ? 'verifyPhoneModal.isRequired' : 'verifyPhoneModal.subtitle')}
          />
          {validationModo || isForced ? null : (
            <BodyText
              align="center"
              text={getText(left === 1 ? 'verifyPhoneModal.oneTimeLeft' : 'verifyPhoneModal.twoTimesLeft')}
            />
          )}
          <View style={styles.buttons}>
            <MyButton label={getText('verifyPhoneModal.validateNow')} onPressButton={() => void validate()} />
            {isForced ? null : (
              <MyButton
                inverted
                label={getText(validationModo ? 'back' : 'verifyPhoneModal.later')}
                onPressButton={putOff}
              />
            )}
          </View>
        </View>
      </BottomModal>
      <ConfirmPhoneNumberModal visible={isAsking && isForced} {...question} />
      <PhoneValidator visible={isAsking && !isForced} {...question} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  buttons: { marginTop: 8 },
});
