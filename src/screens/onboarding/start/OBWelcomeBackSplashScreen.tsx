import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppPicture, ContainerParent, PageTitle, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import { bringFeature } from '@/navigation/lateFeatures';
import { showSystemAlert } from '@/platform/alert';
import { showErrorSheet } from '@/store/showErrorSheet';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { currentPage } from '@/utils/currentPage';

import { checkLink } from './checkLink';
import { leaveLink, openStep } from './openStep';

type Found = { token: string; step: Awaited<ReturnType<typeof checkLink>> };
type Props = { route: { params?: { token?: string } | undefined } };

/** The token of the mailed link that was opened last. */
let newestToken = '';

/** The screen that the mailed link opens. The next one follows by itself. */
export default function OBWelcomeBackSplashScreen({ route }: Props) {
  const token = route.params?.token ?? '';
  const isFocused = useIsFocused();
  const [found, setFound] = useState<Found>();

  useEffect(() => {
    let isNewest = true; // on a phone, a newer link opens this same page
    newestToken = token;
    void bringFeature('OBStack');
    void checkLink(token).then((step) => isNewest && setFound({ token, step }));
    return () => {
      isNewest = false;
    };
  }, [token]);

  const leadOn = useEffectEvent(({ token: own, step }: Found) => {
    if (own !== token) return;
    if (step === 'foreignPhone') {
      leaveLink();
      showErrorSheet({ subtitle: getText('OB.deviceError') });
    } else if (step === 'expired') {
      const page = currentPage();
      // Another link may have opened its page under the alert, which stays until it is read.
      const leave = () => {
        if (newestToken === own && currentPage() === page) leaveLink();
      };
      showSystemAlert(
        getText('OB.expiredLink.title'),
        getText('OB.expiredLink.subtitle'),
        getText('ok'),
        leave,
      );
    } else openStep(step, token);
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
