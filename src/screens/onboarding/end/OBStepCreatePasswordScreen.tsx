import { StyleSheet } from 'react-native';

import { ContainerParent, PageTitle, PasswordComponent, StepIndicator, TermAndCond } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import { clearOnboardingCache } from '@/services/clearOnboardingCache';
import { ServiceError } from '@/services/http/ServiceError';
import { awaitedLogin } from '@/services/session/awaitedLogin';
import { endSession } from '@/services/session/endSession';
import SessionStore from '@/store/SessionStore';
import { sha512 } from '@/utils/hash';
import { useLoading } from '@/utils/useLoading';

import type { OBScreenProps } from '../OBStackParams';
import { showStartError } from '../start/showStartError';
import { createCustomer } from './createCustomer';
import { endInReview } from './endInReview';
import { enterFirstTime } from './enterFirstTime';
import { showResolution } from './showResolution';
import { useManualOBFlowStatus } from './useManualOBFlowStatus';
import { useTermsPdfs } from './useTermsPdfs';

/** The last step of an opening: once the applicant has chosen a password, the bank creates the account. */
export function OBStepCreatePasswordScreen({
  navigation,
  route,
}: OBScreenProps<'OBStepCreatePasswordScreen'>) {
  const { onboardingId, token } = route.params ?? {};
  const { username } = SessionStore.onboarding;
  const { loading, waitFor } = useLoading();
  const documents = useTermsPdfs();
  const { checkManualOBStatus } = useManualOBFlowStatus();

  function explain(error: unknown) {
    if (ServiceError.from(error).status !== 422) return void showStartError(error, endSession);
    void clearOnboardingCache();
    showResolution(navigation, 'refused');
  }

  async function create(password: string) {
    const isAwaited = awaitedLogin();
    Analytics.track(Events.OB.OB_CREATE_PASSWORD);
    Analytics.track(Events.INTENCION_CREAR_CUENTA);
    let isInReview: boolean;
    try {
      isInReview = await createCustomer({ username, password: sha512(password) }, { onboardingId, token });
    } catch (error) {
      return explain(error);
    }

    // The account exists now. No later failure may look as if it didn't.
    Analytics.track(Events.ACCION_CREAR_CUENTA);
    // Applicants who come by the bank's link have been reviewed already.
    if (isInReview || (!onboardingId && (await checkManualOBStatus()))) return endInReview(navigation);
    await clearOnboardingCache();
    await enterFirstTime(navigation, { userName: username, password }, isAwaited);
  }

  return (
    <ContainerParent loading={loading || documents.loading} testID="OBStepCreatePasswordScreen">
      <HoldBack while={loading} />
      <StepIndicator steps={6} currentStep={5} />
      <PageTitle text={getText('OB.stepCreatePassword.title')} style={styles.title} />
      <PasswordComponent username={username} onPress={(password) => void waitFor(create(password))} />
      {onboardingId ? null : (
        <TermAndCond
          style={styles.terms}
          textPartOne={getText('OB.stepCreatePassword.termAndCondPartOne')}
          textPartTwo={getText('OB.stepCreatePassword.termAndCondPartTwo')}
          textPartThree={getText('OB.stepCreatePassword.termAndCondPartThree')}
          textPartFour={getText('OB.stepCreatePassword.termAndCondPartFour')}
          onPressTermAndCond={documents.openTermAndCond}
          onPressPriceAnnexes={documents.openPricingSavingsAccount}
        />
      )}
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ title: { marginTop: 24 }, terms: { paddingBottom: 16 } });
