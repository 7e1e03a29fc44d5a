import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConditionView, MyButton, SecureInput } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import { endSession } from '@/services/session/endSession';
import SessionStore from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';
import { frame } from '@/theme/frame';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { OBScreenProps } from '../OBStackParams';
import { OpeningPage } from '../OpeningPage';
import { showStartError } from '../start/showStartError';
import { checkUsername } from './checkUsername';

/** Asks the bank whether a user name is free. Throws if it isn't. Returns the id of the opening. */
async function check(username: string, onboardingId: string | undefined): Promise<string | null> {
  SessionStore.onboarding.username = username;
  const processId = onboardingId ?? (await OnboardingService.getOnboardingToken());
  await OnboardingService.validateUsername({ username, processId });
  return processId;
}

function explain(error: unknown) {
  const isTaken = ServiceError.from(error).error.message === 'USERNAME_ALREADY_EXISTS';
  if (isTaken) showErrorSheet({ subtitle: getText('OB.stepCreateUser.userExists') });
  else void showStartError(error, endSession);
}

/** The step in which the applicant chooses a user name. */
export default function OBStepCreateUserScreen({
  navigation,
  route,
}: OBScreenProps<'OBStepCreateUserScreen'>) {
  const { onboardingId, token } = route.params ?? {};
  const [username, setUsername] = useState('');
  const { loading, waitFor } = useLoading();
  const rules = checkUsername(username);

  useEffect(() => {
    if (onboardingId) return; // an opening from the bank's link is resumed by that link, not by a saved step
    OnboardingService.setLastOnboardingStep('OBStepCreateUserScreen').catch(noop);
  }, [onboardingId]);

  function goOn(processId: string | null) {
    Analytics.track(Events.OB.OB_CREATE_USERNAME);
    const opening = onboardingId ? { onboardingId, token } : { token: processId };
    const params = { title: getText('OB.key'), ...opening };
    navigation.dispatch(StackActions.replace('OBStack', { screen: 'OBStepCreatePasswordScreen', params }));
  }

  const submit = () => void whileHere(waitFor(check(username, onboardingId))).then(goOn, explain);

  const canGoOn = Object.values(rules).every(Boolean);
  return (
    <OpeningPage
      title={getText('OB.stepCreateUser.title')}
      progress={{ steps: 6, currentStep: 4 }}
      loading={loading}
      testID="OBStepCreateUserScreen"
      foot={
        <MyButton
          label={getText('next')}
          disabled={!canGoOn}
          onPressButton={submit}
          testID="OBStepCreateUserScreen.next"
        />
      }
    >
      <SecureInput
        hidden
        autoFocus
        autoComplete="username"
        label={getText('OB.stepCreateUser.user')}
        placeholder={getText('OB.stepCreateUser.user')}
        value={username}
        onChange={(text) => setUsername(text.trim())}
        onSubmitEditing={() => {
          if (canGoOn) submit();
        }}
        testID="OBStepCreateUserScreen.username"
      />
      <View style={styles.rules}>
        <ConditionView text={getText('OB.stepCreateUser.condition1')} checked={rules.length} />
        <ConditionView text={getText('OB.stepCreateUser.condition2')} checked={rules.lettersAndDigits} />
        <ConditionView text={getText('OB.stepCreateUser.condition3')} checked={rules.start} />
        <ConditionView text={getText('OB.stepCreateUser.condition4')} checked={rules.letters} />
      </View>
    </OpeningPage>
  );
}

const styles = StyleSheet.create({
  rules: { ...frame, gap: 8, padding: 16 },
});
