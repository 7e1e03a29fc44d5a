import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';

type Props = {
  /** Starts the camera anew, which asks again. */
  onEnable: () => void;
};

/** Takes a camera's place while the app may not use it, as dark as one that is off: what lies over cameras is white. */
export function CameraPermissionView({ onEnable }: Props) {
  /** What a phone has refused only its settings allow. The camera notices it by itself. */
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
