import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MyButton } from '@/components';
import { BackCamera } from '@/components/cameras/BackCamera';
import type { CameraHandle } from '@/components/cameras/Camera.types';
import { CameraPermissionView } from '@/components/cameras/CameraPermissionView';
import { getText } from '@/i18n/getText';
import { CircleDidiButton } from '@/navigation/done/CircleDidiButton';
import { forgetPhotos } from '@/platform/photoCache';
import { encodePhoto } from '@/platform/photos';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

import { ShutterButton } from './ShutterButton';

type Props = { onClose: () => void; onPhoto: (base64: string) => void };

async function takePhoto(camera: CameraHandle) {
  const photo = await camera.capture();
  return { uri: photo.uri, base64: await encodePhoto(photo) };
}

/** Photographs a paper, and lets the customer check that it can be read. */
export function PaperCamera({ onClose, onPhoto }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const camera = useRef<CameraHandle>(null);
  const [tries, setTries] = useState(0);
  const [isReady, setReady] = useState(false);
  const { loading: isTaking, waitFor } = useLoading();
  const [taken, setTaken] = useState<{ uri: string; base64: string }>();
  useEffect(() => () => void forgetPhotos().catch(noop), []);

  async function take() {
    if (!camera.current) return;
    const photo = await waitFor(takePhoto(camera.current)).catch(noop);
    if (photo) setTaken(photo);
    else camera.current?.resume();
  }

  function takeAgain() {
    setTaken(undefined);
    camera.current?.resume();
  }

  return (
    <View style={styles.page}>
      <BackCamera
        key={tries}
        ref={camera}
        onReady={setReady}
        refused={<CameraPermissionView onEnable={() => setTries(tries + 1)} />}
      />
      {taken ? <Image source={{ uri: taken.uri }} resizeMode="contain" style={styles.preview} /> : null}
      <View style={[styles.head, { top: top + 16 }]}>
        {isTaking ? null : (
          <CircleDidiButton
            uri={taken ? 'back_didi' : 'close'}
            label={getText(taken ? 'back' : 'close')}
            tintColor={Colors.mineShaft}
            backgroundColor={Colors.white}
            onPress={taken ? takeAgain : onClose}
          />
        )}
      </View>
      <View style={[styles.foot, { bottom: bottom + 24 }]}>
        {taken ? (
          <MyButton
            label={getText('continue')}
            onPressButton={() => onPhoto(taken.base64)}
            testID="PhotoCamera.button.confirm"
          />
        ) : null}
        {isReady && !taken ? <ShutterButton disabled={isTaking} onPress={() => void take()} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  preview: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black },
  head: { position: 'absolute', left: 16 },
  foot: { position: 'absolute', left: 16, right: 16 },
});
