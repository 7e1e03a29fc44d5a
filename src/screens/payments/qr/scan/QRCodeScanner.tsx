import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { CameraPermissionView } from '@/components/cameras/CameraPermissionView';
import { CodeCamera } from '@/components/cameras/CodeCamera';
import { CodeFrame } from '@/components/cameras/CodeFrame';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The camera, with the place for the code. */
export function QRCodeScanner({ onBarCodeRead }: { onBarCodeRead: (text: string) => void }) {
  const [tries, setTries] = useState(0);
  const [isReady, setReady] = useState(false);

  return (
    <View style={styles.scanner}>
      <CodeCamera
        key={tries}
        onCode={onBarCodeRead}
        onReady={setReady}
        refused={<CameraPermissionView onEnable={() => setTries(tries + 1)} />}
      />
      {isReady ? (
        <>
          <CodeFrame />
          <TextView
            semiBold
            align="center"
            color={Colors.white}
            text={getText('qr.qrScanner.cameraGuide')}
            style={styles.guide}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  scanner: { flex: 1 },
  guide: { position: 'absolute', top: 47, left: 16, right: 16 },
});
