import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { MyButton, TextView, Title } from '@/components';
import { CameraAccessContext } from '@/components/cameras/CameraAccessContext';
import { getText } from '@/i18n/getText';
import { offersSettings, openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The notice shown instead of the preview when the camera doesn't start. */
export function CameraRefused() {
  const isForbidden = use(CameraAccessContext);
  return (
    <View style={styles.notice}>
      <Title
        align="center"
        text={getText(isForbidden ? 'documentScanner.noPermissions' : 'documentScanner.failed')}
      />
      <TextView
        align="center"
        size={FontSizes.fontMin}
        color={Colors.mineShaft}
        text={getText(isForbidden ? 'openingHelp.allowCamera' : 'openingHelp.freeCamera')}
      />
      {isForbidden && offersSettings ? (
        <MyButton
          fullWidth={false}
          label={getText('documentScanner.enable')}
          onPressButton={() => void openSettings()}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 32,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
