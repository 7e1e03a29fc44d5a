import { ScrollView, StyleSheet, View } from 'react-native';

import { AppPicture, ContainerParent, MyButton, PageTitle, TextView } from '@/components';
import { SUPPORT_EMAIL } from '@/constants/config';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { launchMailApp } from '@/utils/openers';

import type { OBScreenProps } from '../OBStackParams';

const text = { align: 'center', size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;

/** Asks the applicant to open the link that the bank has mailed. */
export function PreOBStepOpenEmailScreen({ navigation, route }: OBScreenProps<'PreOBStepOpenEmailScreen'>) {
  function sendAgain() {
    Analytics.track(Events.OB.OB_SEND_VALIDATION_FAIL);
    navigation.goBack();
  }

  return (
    <ContainerParent testID="PreOBStepOpenEmailScreen">
      <ScrollView contentContainerStyle={styles.content}>
        <AppPicture name="ic_illustration_four" />
        <PageTitle text={getText('preOB.stepOpenEmail.title')} style={styles.title} />
        <TextView {...text} text={getText('forgot.subtitle')} />
        <TextView
          {...text}
          semiBold
          text={route.params?.currentMail ?? SUPPORT_EMAIL}
          style={styles.address}
        />
        <TextView
          {...text}
          color={Colors.newGray}
          text={getText('preOB.stepOpenEmail.legend')}
          style={styles.legend}
        />
      </ScrollView>
      <View style={styles.footer}>
        <TextView
          {...text}
          semiBold
          color={Colors.dodgerBlue}
          text={getText('preOB.stepOpenEmail.msgBtn')}
          onPress={sendAgain}
          style={styles.link}
        />
        <MyButton
          label={getText('preOB.stepOpenEmail.openMail')}
          onPressButton={() => void launchMailApp()}
        />
      </View>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 16 },
  title: { marginTop: 24, marginBottom: 4 },
  address: { alignSelf: 'stretch' }, // lets a long address wrap instead of running off the screen
  legend: { marginTop: 16 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
  link: { alignSelf: 'center', padding: 12 },
});
