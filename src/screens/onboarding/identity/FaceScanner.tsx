import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture, TextView } from '@/components';
import type { CameraHandle, Face } from '@/components/cameras/Camera.types';
import { FaceCamera } from '@/components/cameras/FaceCamera';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { OBScreenProps } from '../OBStackParams';
import { CameraPage } from './CameraPage';
import { CameraRefused } from './CameraRefused';
import { CountDown } from './CountDown';
import { LifeTestModal } from './LifeTestModal';
import {
  checkLifeTestConditions,
  checkSelfieConditions,
  getRandomLifeTest,
  hasOtherGestures,
  ScannerMode,
  SMILE,
} from './lifeTests';
import { PhotoChoice } from './PhotoChoice';
import { ScanAnimation } from './ScanAnimation';
import { ShutterButton } from './ShutterButton';
import { takeFace } from './takeFace';
import { useShutterTimer } from './useShutterTimer';

/** The widest column of the app, where a window is wider. */
const COLUMN = 480;
const PREVIEW = 0.72;

/** So long nobody's face counts: they still read, or get into place. */
const ARRIVAL_MS = 3000;
const AFTER_GESTURE_MS = 1500;
/** Then the customer hears what may help. */
const HELP_MS = 15_000;

type FacePicture = Awaited<ReturnType<typeof takeFace>>;

const firstGesture = () => (hasOtherGestures ? getRandomLifeTest() : SMILE);

/** Photographs the applicant by itself: once they look into the camera, or make the gesture that they are asked for. */
export function FaceScanner({ navigation, route }: OBScreenProps<'FaceScanner'>) {
  const isLifeTest = route.params?.mode === ScannerMode.lifeTest;
  const { width, height } = useWindowDimensions();
  const side = PREVIEW * Math.min(width, height, COLUMN);

  const camera = useRef<CameraHandle>(null);
  const [isReady, setReady] = useState(false);
  const [step, setStep] = useState<'looking' | 'counting' | 'taking'>('looking');
  const [held, setHeld] = useState<FacePicture>();
  const [gesture, setGesture] = useState(firstGesture);
  const [isExplained, setExplained] = useState(isLifeTest);
  const [needsHelp, setNeedsHelp] = useState(false);
  const countsFrom = useRef(Number.POSITIVE_INFINITY);

  const isLooking = step === 'looking' && !held;
  const showsShutter = useShutterTimer(isReady && isLooking && !isLifeTest);
  const waitsForGesture = isReady && isLooking && isLifeTest && !isExplained;

  useEffect(() => {
    countsFrom.current = Date.now() + ARRIVAL_MS;
  }, []);
  useEffect(() => {
    if (!waitsForGesture) return;
    const timer = setTimeout(() => setNeedsHelp(true), HELP_MS);
    return () => {
      clearTimeout(timer);
      setNeedsHelp(false);
    };
  }, [waitsForGesture]);

  async function take() {
    setStep('taking');
    const picture = camera.current && (await takeFace(camera.current).catch(() => undefined));
    if (picture) setHeld(picture);
    else lookAgain();
    setStep('looking');
  }

  function look([face]: readonly Face[]) {
    if (!face || !isLooking || isExplained || Date.now() < countsFrom.current) return;
    if (!isLifeTest) {
      if (checkSelfieConditions(face, side)) setStep('counting');
    } else if (checkLifeTestConditions(face, gesture)) void take();
  }

  function ask(next: typeof gesture) {
    setGesture(next);
    setExplained(isLifeTest);
  }

  function lookAgain() {
    setHeld(undefined);
    ask(firstGesture());
    camera.current?.resume();
  }

  function startLooking() {
    countsFrom.current = Date.now() + AFTER_GESTURE_MS;
    setExplained(false);
  }

  function confirm() {
    const { onboarding } = SessionStore;
    if (!held) return;
    if (isLifeTest) onboarding.lifeTest = { lifeTestOption: gesture, image: held.base64, uri: held.uri };
    else Object.assign(onboarding, { selfie: held.base64, selfieUri: held.uri });
    navigation.goBack();
  }

  const question = isLifeTest ? gesture.description : getText('scanFace.title');
  return (
    <CameraPage
      title={held ? getText('OB.takePhotos.success.title') : question}
      subtitle={
        held ? (
          getText('OB.takePhotos.success.subTitle')
        ) : (
          <>
            {getText('scanFace.subtitle')}
            <TextView
              bold
              size={FontSizes.fontSubTitle}
              color={Colors.dodgerBlue}
              text={getText('scanFace.subtitleEnd')}
            />
          </>
        )
      }
      testID="FaceScanner"
      footer={
        <>
          {showsShutter ? <ShutterButton onPress={() => setStep('counting')} /> : null}
          {held ? <PhotoChoice onAgain={lookAgain} onContinue={confirm} /> : null}
          {isLifeTest && hasOtherGestures && isLooking ? (
            <TextView
              semiBold
              align="center"
              size={FontSizes.fontSubTitle}
              color={Colors.dodgerBlue}
              text={getText('faceScanner.changeGesture')}
              onPress={() => ask(getRandomLifeTest(gesture))}
              style={styles.change}
            />
          ) : null}
        </>
      }
    >
      <View style={[styles.preview, { width: side, height: side, borderRadius: side / 2 }]}>
        <FaceCamera ref={camera} onReady={setReady} onFaces={look} refused={<CameraRefused />} />
        {isReady && isLooking ? (
          <>
            <View pointerEvents="none" style={styles.oval}>
              <AppPicture name="oval" width="100%" height="100%" />
            </View>
            <ScanAnimation />
          </>
        ) : null}
        {step === 'counting' ? <CountDown onEnd={() => void take()} /> : null}
        {isReady ? (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <AppPicture name="circle_frame" width="100%" height="100%" tintColor={Colors.white} />
          </View>
        ) : null}
      </View>
      <TextView
        semiBold
        align="center"
        accessibilityLiveRegion="polite"
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        text={held ? ' ' : getText(needsHelp ? 'openingHelp.gestureNotSeen' : 'OB.takePhotos.legend')}
        style={styles.legend}
      />
      <LifeTestModal kind={gesture} visible={isExplained} onClose={startLooking} />
    </CameraPage>
  );
}

const styles = StyleSheet.create({
  preview: { alignSelf: 'center', overflow: 'hidden', backgroundColor: Colors.inputBackgroundGray },
  oval: { position: 'absolute', top: '14%', right: '14%', bottom: '14%', left: '14%' },
  legend: { minHeight: 60, marginTop: 24, paddingHorizontal: 32 },
  change: { alignSelf: 'center', padding: 12 },
});
