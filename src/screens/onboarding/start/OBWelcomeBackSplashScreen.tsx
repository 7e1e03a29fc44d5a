import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, ContainerParent, PageTitle, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { bringFeature } from '@/navigation/lateFeatures';
import { showSystemAlert } from '@/platform/alert';
import { endSession } from '@/services/session/endSession';
import { showErrorSheet } from '@/store/showErrorSheet';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { checkLink } from './checkLink';

type Props = { route: { params?: { token?: string } | undefined } };

/** Where the mailed link lands. It leads on by itself. */
export default function OBWelcomeBackSplashScreen({ route }: Props) {
  const navigation = useNavigation();

  const follow = useEffectEvent(async () => {
    void bringFeature('OBStack');
    const step = await checkLink(route.params?.token ?? '');
    if (step === 'foreignPhone') {
      endSession();
      showErrorSheet({ subtitle: getText('OB.deviceError') });
    } else if (step === 'expired') {
      showSystemAlert(
        getText('OB.expiredLink.title'),
        getText('OB.expiredLink.subtitle'),
        getText('ok'),
        () => endSession(),
      );
    } else navigation.dispatch(StackActions.replace('OBStack', { screen: step }));
  });
  useEffect(() => void follow(), []);

  return (
    <ContainerParent withPaddingTop testID="OBWelcomeBackSplashScreen">
      <View style={styles.welcome}>
        <AppPicture name="logo_splash" size={120} />
        <PageTitle text={getText('login.welcomeBackTitle')} style={styles.title} />
        <TextView
          align="center"
          size={FontSizes.fontBigMedium}
          color={Colors.newGray}
          text={getText('login.welcomeBackDescription')}
        />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  welcome: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 16 },
  title: { marginTop: 24 },
});
