import { type RefObject, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import {
  type CameraOutput,
  type CameraRef,
  CommonResolutions,
  usePhotoOutput,
} from 'react-native-vision-camera';

import { remove } from '@/platform/files';
import { resizePhoto } from '@/platform/photos';
import { noop } from '@/utils/noop';

import type { CameraProps, Photo } from './Camera.types';
import { PhoneCamera } from './PhoneCamera';

type Props = CameraProps & {
  view?: RefObject<CameraRef | null>;
  facing: 'back' | 'front';
  photo: { width: number; quality?: number; hasSound: boolean };
  /** Analyses the frames, if given. Pass the same one on every render: a new one restarts the camera. */
  reader?: CameraOutput;
};

/** A phone's camera that takes photos. These are not mirrored, though customers see themselves as in a mirror. */
export function PhotoCamera({ ref, facing, photo, reader, ...camera }: Props) {
  const output = usePhotoOutput({ targetResolution: CommonResolutions.QHD_4_3 });
  const [held, setHeld] = useState<Photo>();

  useImperativeHandle(ref, () => ({
    async capture() {
      const { filePath } = await output.capturePhotoToFile({ enableShutterSound: photo.hasSound }, {});
      const isFlipped = facing === 'front'; // the phone mirrors the photo, which would swap left and right eye
      const file = `file://${filePath}`;
      const taken = await resizePhoto(file, { ...photo, isFlipped });
      await remove(file).catch(noop);
      setHeld(taken);
      return taken;
    },
    resume: () => setHeld(undefined),
  }));

  return (
    <PhoneCamera {...camera} facing={facing} outputs={reader ? [output, reader] : [output]}>
      {held ? (
        <Image
          source={{ uri: held.uri }}
          style={[StyleSheet.absoluteFill, facing === 'front' && styles.mirrored]}
        />
      ) : null}
    </PhoneCamera>
  );
}

const styles = StyleSheet.create({ mirrored: { transform: [{ scaleX: -1 }] } });
