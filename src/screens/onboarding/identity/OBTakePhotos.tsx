import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { MyButton } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import { OnboardingService } from '@/services/OnboardingService';
import { showGenericError } from '@/store/showGenericError';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { OBScreenProps } from '../OBStackParams';
import { OpeningPage } from '../OpeningPage';
import { useIdentity } from './IdentityProvider';
import { MisreadSheet } from './MisreadSheet';
import { PhotoStepCard } from './PhotoStepCard';
import { type PhotoStep, photoSteps } from './photoSteps';
import { RenaperConsent } from './RenaperConsent';
import { readDocument } from './readDocument';
import { usePhotos } from './usePhotos';

const statusOf = (index: number, step: number) => {
  if (index === step) return 'inProgress';
  return index > step ? 'pending' : 'finished';
};

/** The four photos of an opening: both sides of the document, the face, and a gesture. */
export function OBTakePhotos({ navigation }: OBScreenProps<'OBTakePhotos'>) {
  const { identity, keep } = useIdentity();
  const { step, loading: isReading, startAgain } = usePhotos();
  const { loading: isChecking, waitFor } = useLoading();
  const [isMisread, setMisread] = useState(false);
  const [canTryAgain, setCanTryAgain] = useState(true);
  const steps = photoSteps();
  const isDone = step >= steps.length;

  useEffect(() => {
    OnboardingService.setLastOnboardingStep('OBTakePhotos').catch(noop);
  }, []);

  function openCamera({ startCode, camera }: PhotoStep) {
    void OnboardingService.informSubprocess(startCode);
    if (camera.screen === 'DocumentScanner') navigation.navigate(camera.screen, camera.params);
    else navigation.navigate(camera.screen, camera.params);
  }

  async function finish() {
    try {
      const answer = await whileHere(waitFor(readDocument(identity)));
      keep({ document: identity.document ?? answer });
      Analytics.track(Events.OB.OB_PICTURES_FINISHED);
      navigation.dispatch(StackActions.replace('OBStepConfirmDataDniScreen'));
    } catch (error) {
      Analytics.track(Events.OB.ERROR_LECTURA_DNI);
      if (!canTryAgain || !ServiceError.from(error).isUnclear) return setMisread(true);
      setCanTryAgain(false);
      showGenericError(); // the photos may be good, so the same button sends them again
    }
  }

  function takeAgain() {
    setMisread(false);
    setCanTryAgain(false);
    startAgain();
  }

  function typeData() {
    setMisread(false);
    Analytics.track(Events.OB.INTENCION_CARGA_MANUAL_DNI);
    navigation.dispatch(StackActions.replace('OBStepManualDataDniScreen'));
  }

  return (
    <OpeningPage
      title={getText('OB.takePhotos.title')}
      subtitle={getText(isDone ? 'OB.takePhotos.subtitleSuccess' : 'OB.takePhotos.subtitle')}
      progress={{ steps: 5, currentStep: 1 }}
      loading={isReading || isChecking}
      testID="OBTakePhotos"
      foot={
        isDone && (
          <MyButton label={getText('next')} onPressButton={() => void finish()} testID="OBTakePhotos.next" />
        )
      }
    >
      {steps.map((each, index) => (
        <PhotoStepCard
          key={each.startCode}
          step={String(index + 1)}
          title={each.title}
          description={each.description}
          shape={each.shape}
          image={identity[each.photo]?.uri}
          status={statusOf(index, step)}
          onPress={() => openCamera(each)}
        />
      ))}
      <RenaperConsent onPress={() => navigation.navigate('OBTermsAndConditions', { type: 'renaper' })} />
      <MisreadSheet visible={isMisread} canTryAgain={canTryAgain} onAgain={takeAgain} onType={typeData} />
    </OpeningPage>
  );
}
