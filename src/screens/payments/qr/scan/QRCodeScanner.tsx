import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading, MyButton, Space, TextView } from '@/components';
import { CodeCamera } from '@/components/cameras/CodeCamera';
import { CodeFrame } from '@/components/cameras/CodeFrame';
import { getText } from '@/i18n/getText';
import { openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';

/** The camera, with the place for the code. */
export function QRCodeScanner({ onBarCodeRead }: { onBarCodeRead: (text: string) => void }) {
  const [tries, setTries] = useState(0);
  const [isReady, setReady] = useState(false);

  function enable() {
    setTries(tries + 1); // a browser asks again, a phone only in its settings
    void openSettings();
  }
  return (
    <View style={styles.scanner}>
      <CodeCamera
        key={tries}
        onCode={onBarCodeRead}
        onReady={setReady}
        refused={
          <View style={styles.refused}>
            <Heading align="center" text={getText('qr.qrScanner.noPermissions')} />
            <Space />
            <MyButton label={getText('qr.qrScanner.enable')} onPressButton={enable} />
          </View>
        }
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
  refused: { flex: 1, justifyContent: 'center', padding: 16 },
  guide: { position: 'absolute', top: 47, left: 16, right: 16 },
});
