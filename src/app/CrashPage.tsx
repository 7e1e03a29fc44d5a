import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Stands alone: neither the navigation nor the overlays are there. */
export function CrashPage({ onContinue }: { onContinue: () => void }) {
  return (
    <ContainerParent testID="CrashPage" withPaddingTop>
      <View style={styles.message} role="alert">
        <AppPicture name="group_3" size={40} />
        <TextView semiBold align="center" color={Colors.mineShaft} text={getText('upps')} />
        <TextView
          align="center"
          size={FontSizes.fontSubTitle}
          color={Colors.mineShaft}
          text={getText('crash.checkMovements')}
        />
      </View>
      <View style={styles.action}>
        <MyButton label={getText('crash.logInAgain')} onPressButton={onContinue} />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16 },
  action: { padding: 16 },
});
