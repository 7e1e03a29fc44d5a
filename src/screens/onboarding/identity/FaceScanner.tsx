import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture, BodyText, CountDown, ScanAnimation, TextView, Title } from '@/components';
import { FaceCamera } from '@/components/cameras/FaceCamera';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import type { OBScreenProps } from '../OBStackParams';
import { CameraPage } from './CameraPage';
import { CameraRefused } from './CameraRefused';
import { useIdentity } from './IdentityProvider';
import { LifeTestModal } from './LifeTestModal';
import { hasOtherGestures, ScannerMode } from './lifeTests';
import { PhotoChoice } from './PhotoChoice';
import { ShutterButton } from './ShutterButton';
import { useFaceScan } from './useFaceScan';

/** Width of the app's column in a wide window. */
const COLUMN = 480;
const PREVIEW = 0.72;

const small = { size: FontSizes.fontSubTitle, color: Colors.dodgerBlue } as const;

/** A camera screen that takes its photo by itself, once the applicant looks into it or makes the requested gesture. */
export function FaceScanner({ navigation, route }: OBScreenProps<'FaceScanner'>) {
  const isLifeTest = route.params?.mode === ScannerMode.lifeTest;
  const { width, height } = useWindowDimensions();
  const side = PREVIEW * Math.min(width, height, COLUMN);
  const scan = useFaceScan({ isLifeTest, side });
  const { held, gesture, isLooking, isReady } = scan;
  const { keep } = useIdentity();

  function confirm() {
    if (!held) return;
    keep(isLifeTest ? { lifeTest: { ...held, gesture } } : { selfie: held });
    navigation.goBack();
  }

  const question = isLifeTest ? gesture.description : getText('scanFace.title');
  // React couldn't remove plain text here while the browser translates the page, which replaces text nodes.
  const advice = (
    <>
      <BodyText color={Colors.newGray} text={getText('scanFace.subtitle')} />
      <TextView bold {...small} text={getText('scanFace.subtitleEnd')} />
    </>
  );
  const legend = getText(scan.needsHelp ? 'openingHelp.gestureNotSeen' : 'OB.takePhotos.legend');
  return (
    <CameraPage
      title={held ? getText('OB.takePhotos.success.title') : question}
      subtitle={held ? getText('OB.takePhotos.success.subTitle') : advice}
      testID="FaceScanner"
      footer={
        <>
          {scan.showsShutter ? <ShutterButton onPress={scan.count} /> : null}
          {held ? <PhotoChoice onAgain={scan.lookAgain} onContinue={confirm} /> : null}
          {isLifeTest && hasOtherGestures && isLooking ? (
            <TextView
              semiBold
              align="center"
              {...small}
              text={getText('faceScanner.changeGesture')}
              onPress={scan.changeGesture}
              style={styles.change}
            />
          ) : null}
        </>
      }
    >
      <View style={[styles.preview, { width: side, height: side, borderRadius: side / 2 }]}>
        <FaceCamera
          ref={scan.camera}
          onReady={scan.setReady}
          onFaces={scan.look}
          refused={<CameraRefused />}
        />
        {isReady && !held ? (
          <View pointerEvents="none" style={styles.oval}>
            <AppPicture name="oval" width="100%" height="100%" />
          </View>
        ) : null}
        {isReady && isLooking ? <ScanAnimation /> : null}
        {scan.isCounting ? <CountDown onFinish={scan.take} /> : null}
        {isReady ? (
          <View pointerEvents="none" style={StyleSheet.absoluteFill}>
            <AppPicture name="circle_frame" width="100%" height="100%" tintColor={Colors.white} />
          </View>
        ) : null}
      </View>
      <Title
        align="center"
        accessibilityLiveRegion="polite"
        text={held ? ' ' : legend}
        style={styles.legend}
      />
      <LifeTestModal kind={gesture} visible={scan.isExplained} onClose={scan.startLooking} />
    </CameraPage>
  );
}

const styles = StyleSheet.create({
  preview: { alignSelf: 'center', overflow: 'hidden', backgroundColor: Colors.inputBackgroundGray },
  oval: { position: 'absolute', top: '14%', right: '14%', bottom: '14%', left: '14%' },
  legend: { minHeight: 60, marginTop: 24, paddingHorizontal: 32 },
  change: { alignSelf: 'center', padding: 12 },
});
