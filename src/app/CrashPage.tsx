import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { announced } from '@/components/layout/announced';
import { ContainerParent } from '@/components/layout/ContainerParent';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';

/** The page after a crash. It must not need the navigation or the overlays, which have crashed, too. */
export function CrashPage({ onContinue }: { onContinue: () => void }) {
  return (
    <ContainerParent testID="CrashPage" withPaddingTop>
      <View {...announced} accessibilityLiveRegion="assertive" role="alert" style={styles.message}>
        <AppPicture name="group_3" size={40} />
        <Heading align="center" text={getText('upps')} />
        <BodyText align="center" text={`${getText('crash.forSafety')} ${getText('crash.checkMovements')}`} />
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
