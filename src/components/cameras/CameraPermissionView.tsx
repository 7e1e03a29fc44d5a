import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { hasSettings, openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';

import { CameraAccessContext } from './CameraAccessContext';

type Props = {
  /** Restarts the camera, which asks for permission again. */
  onEnable: () => void;
};

/** The notice shown instead of a camera that doesn't start. It is dark because the text over cameras is white. */
export function CameraPermissionView({ onEnable }: Props) {
  const isForbidden = use(CameraAccessContext);
  /** Restarts the camera. On phones, a refused one has to be allowed in the settings, and then starts by itself. */
  async function enable() {
    if (!isForbidden || !(await openSettings())) onEnable();
  }
  return (
    <View style={styles.notice}>
      <Heading
        align="center"
        color={Colors.white}
        text={getText(isForbidden ? 'documentScanner.noPermissions' : 'documentScanner.failed')}
      />
      {isForbidden && hasSettings ? null : (
        <BodyText
          align="center"
          color={Colors.white}
          text={getText(isForbidden ? 'documentScanner.allowInBrowser' : 'documentScanner.whyFailed')}
        />
      )}
      <MyButton
        label={getText(isForbidden ? 'documentScanner.enable' : 'retry')}
        onPressButton={() => void enable()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: 8, padding: 16, backgroundColor: Colors.darkGray },
});
