import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { MyButton } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import ScreenNames from '@/navigation/ScreenNames';
import { Analytics } from '@/services/Analytics';
import { OnboardingService } from '@/services/OnboardingService';
import SessionStore from '@/store/SessionStore';
import { noop } from '@/utils/noop';

import type { OBScreenProps } from '../OBStackParams';
import { StepPage } from '../StepPage';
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
  const { step, photos, pictures, reading, isReading, startAgain } = usePhotos();
  const [isChecking, setChecking] = useState(false);
  const [isMisread, setMisread] = useState(false);
  const [canTryAgain, setCanTryAgain] = useState(true);
  const steps = photoSteps();
  const isDone = step >= steps.length;

  useEffect(() => {
    OnboardingService.setLastOnboardingStep(ScreenNames.OB.OBTakePhotos).catch(noop);
  }, []);

  function openCamera({ startCode, camera }: PhotoStep) {
    void OnboardingService.informSubprocess(startCode);
    if (camera.screen === 'DocumentScanner') navigation.navigate(camera.screen, camera.params);
    else navigation.navigate(camera.screen, camera.params);
  }

  function keepPictures() {
    Object.assign(SessionStore.onboarding, { frontImage: pictures.front, dorsoImage: pictures.back });
  }

  async function finish() {
    setChecking(true);
    const answer = await readDocument(pictures).catch(noop);
    setChecking(false);
    if (!answer) {
      Analytics.track(Events.OB.ERROR_LECTURA_DNI);
      return setMisread(true);
    }
    keepPictures();
    SessionStore.onboarding.document = reading ?? answer;
    Analytics.track(Events.OB.OB_PICTURES_FINISHED);
    navigation.dispatch(StackActions.replace(ScreenNames.OB.OBStepConfirmDataDniScreen));
  }

  function takeAgain() {
    setMisread(false);
    setCanTryAgain(false);
    startAgain();
  }

  function typeData() {
    setMisread(false);
    keepPictures();
    Analytics.track(Events.OB.INTENCION_CARGA_MANUAL_DNI);
    navigation.dispatch(StackActions.replace(ScreenNames.OB.OBStepManualDataDniScreen));
  }

  return (
    <StepPage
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
          image={photos[index]?.image}
          status={statusOf(index, step)}
          onPress={() => openCamera(each)}
        />
      ))}
      <RenaperConsent onPress={() => navigation.navigate('OBTermsAndConditions', { type: 'renaper' })} />
      <MisreadSheet visible={isMisread} canTryAgain={canTryAgain} onAgain={takeAgain} onType={typeData} />
    </StepPage>
  );
}
