import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, ScanAnimation } from '@/components';
import type { CameraHandle } from '@/components/cameras/Camera.types';
import { DocumentCamera } from '@/components/cameras/DocumentCamera';
import { ErrorCodes } from '@/constants/ErrorCodes';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { Logger } from '@/utils/Logger';
import { useLoading } from '@/utils/useLoading';

import type { OBScreenProps } from '../OBStackParams';
import { CameraPage } from './CameraPage';
import { CameraRefused } from './CameraRefused';
import { type Picture, useIdentity } from './IdentityProvider';
import { PhotoChoice } from './PhotoChoice';
import { ShutterButton } from './ShutterButton';
import { takeDocument } from './takeDocument';
import { useShutterTimer } from './useShutterTimer';

/** Photographs one side of the document, and reads its barcode all the while. */
export function DocumentScanner({ navigation, route }: OBScreenProps<'DocumentScanner'>) {
  const { side, ptitle, subtitle } = route.params;
  const { keep } = useIdentity();
  const camera = useRef<CameraHandle>(null);
  const barcode = useRef<string>(undefined);
  const [isReady, setReady] = useState(false);
  const { loading: isTaking, waitFor } = useLoading();
  const [held, setHeld] = useState<Picture>();
  const showsShutter = useShutterTimer(isReady && !held);

  async function take() {
    if (!camera.current || isTaking) return;
    const taken = await waitFor(takeDocument(camera.current)).catch((error) => {
      Logger.error('DocumentScanner', ErrorCodes.DOCUMENT_SCANNER, String(error));
      camera.current?.resume();
    });
    if (taken) setHeld(taken);
  }

  function takeAgain() {
    setHeld(undefined);
    camera.current?.resume();
  }

  function confirm() {
    if (!held) return;
    keep({ [side]: held, ...(barcode.current && { barcode: barcode.current }) });
    navigation.goBack();
  }

  const isLooking = isReady && !held && !showsShutter;
  return (
    <CameraPage
      title={held ? getText('OB.takePhotos.documentScanner.title') : ptitle}
      subtitle={held ? getText('OB.takePhotos.documentScanner.subTitle') : subtitle}
      loading={isTaking}
      testID="DocumentScanner"
      footer={
        <>
          {isLooking ? (
            <BodyText
              align="center"
              color={Colors.newGray}
              text={getText('openingHelp.waitForShutter')}
              style={styles.wait}
            />
          ) : null}
          {showsShutter ? <ShutterButton onPress={() => void take()} /> : null}
          {held ? <PhotoChoice onAgain={takeAgain} onContinue={confirm} /> : null}
        </>
      }
    >
      <View style={styles.capture}>
        <DocumentCamera
          ref={camera}
          onReady={setReady}
          onBarcode={(text) => {
            barcode.current = text;
          }}
          refused={<CameraRefused />}
        />
        {isReady ? (
          <View pointerEvents="none" style={styles.frame}>
            <AppPicture name="scan_frame" width="100%" height="100%" />
          </View>
        ) : null}
        {isLooking ? (
          <View pointerEvents="none" style={styles.scan}>
            <ScanAnimation />
          </View>
        ) : null}
      </View>
    </CameraPage>
  );
}

const styles = StyleSheet.create({
  /** No larger than on a phone: it has to fit into a tablet that lies on its side. */
  capture: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    maxHeight: 317, // Android computes the height from the width before that is limited
    aspectRatio: 1 / 0.66,
    overflow: 'hidden',
    backgroundColor: Colors.blueText,
  },
  /** Marks the part of the preview that the cropped photo keeps. */
  frame: { position: 'absolute', top: '5%', right: '5%', bottom: '5%', left: '5%' },
  scan: { position: 'absolute', top: '7%', right: '12.5%', bottom: '7%', left: '12.5%' },
  wait: { minHeight: 80, paddingHorizontal: 32 },
});
