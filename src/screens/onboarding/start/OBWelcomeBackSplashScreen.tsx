import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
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

type Step = Awaited<ReturnType<typeof checkLink>>;
type Props = { route: { params?: { token?: string } | undefined } };

/** The screen that the mailed link opens. The next one follows by itself. */
export default function OBWelcomeBackSplashScreen({ route }: Props) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [found, setFound] = useState<Step>();

  const follow = useEffectEvent(async () => {
    void bringFeature('OBStack');
    setFound(await checkLink(route.params?.token ?? ''));
  });
  useEffect(() => void follow(), []);

  const leadOn = useEffectEvent((step: Step) => {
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
  useEffect(() => {
    if (isFocused && found) leadOn(found); // doesn't interrupt applicants who have left this page
  }, [isFocused, found]);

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
