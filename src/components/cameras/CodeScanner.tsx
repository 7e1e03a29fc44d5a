import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CodeCameraProps } from './Camera.types';
import { CameraPermissionView } from './CameraPermissionView';
import { CodeCamera } from './CodeCamera';

type Props = Pick<CodeCameraProps, 'onCode' | 'readsEveryKind' | 'isLit'> & {
  /** Shown over the preview once the camera has started. */
  children: ReactNode;
};

/** A camera that reads codes, or a notice that asks for the permission to use it. */
export function CodeScanner({ children, ...camera }: Props) {
  const [tries, setTries] = useState(0);
  const [isReady, setReady] = useState(false);
  return (
    <View style={styles.fill}>
      <CodeCamera
        key={tries}
        {...camera}
        onReady={setReady}
        refused={<CameraPermissionView onEnable={() => setTries(tries + 1)} />}
      />
      {isReady ? children : null}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
