import { StyleSheet, View } from 'react-native';

import { MyButton, TextView, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { offersSettings, openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The notice shown instead of the preview when the app may not use the camera. */
export const CameraRefused = () => (
  <View style={styles.notice}>
    <Title align="center" text={getText('documentScanner.noPermissions')} />
    <TextView
      align="center"
      size={FontSizes.fontMin}
      color={Colors.mineShaft}
      text={getText('openingHelp.allowCamera')}
    />
    {offersSettings ? (
      <MyButton
        fullWidth={false}
        label={getText('documentScanner.enable')}
        onPressButton={() => void openSettings()}
      />
    ) : null}
  </View>
);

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
