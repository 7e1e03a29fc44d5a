import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';

type Props = {
  /** Restarts the camera, which asks for permission again. */
  onEnable: () => void;
};

/** The notice shown instead of a camera that the app may not use. It is dark because the text over cameras is white. */
export function CameraPermissionView({ onEnable }: Props) {
  /** Opens the phone's settings, which alone can allow a refused camera. The camera notices the change. */
  async function enable() {
    if (!(await openSettings())) onEnable();
  }
  return (
    <View style={styles.notice}>
      <Heading align="center" color={Colors.white} text={getText('documentScanner.noPermissions')} />
      <MyButton label={getText('documentScanner.enable')} onPressButton={() => void enable()} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: 8, padding: 16, backgroundColor: Colors.darkGray },
});
