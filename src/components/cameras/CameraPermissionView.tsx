import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';

type Props = {
  /** Starts the camera anew: a browser then asks again, a phone only in its settings. */
  onEnable: () => void;
};

/** Takes a camera's place while the app may not use it, as dark as one that is off: what lies over cameras is white. */
export function CameraPermissionView({ onEnable }: Props) {
  function enable() {
    onEnable();
    void openSettings();
  }
  return (
    <View style={styles.notice}>
      <Heading align="center" color={Colors.white} text={getText('documentScanner.noPermissions')} />
      <MyButton label={getText('documentScanner.enable')} onPressButton={enable} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flex: 1, justifyContent: 'center', gap: 8, padding: 16, backgroundColor: Colors.darkGray },
});
