import { StyleSheet, View } from 'react-native';

import { BodyText, DetailRow, Separator, Title } from '@/components';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import { WhitePage } from '../WhitePage';
import { maskEmail } from './maskEmail';

/** By what the bank knows and reaches the customer. People change it, in the chat. */
export function PersonalDataScreen() {
  const { countryCode, areaCode, number } = useStore(({ app }) => app.userPhone);
  const { username, email } = SessionStore.user;
  const advice = [
    getText('moreInformation.warning.firstText'),
    getText('moreInformation.warning.secondText'),
    getText('moreInformation.warning.thirdText'),
  ];
  return (
    <WhitePage style={styles.page} testID="PersonalDataScreen">
      <DetailRow title={getText('moreInformation.personalData.user')} description={username} />
      <Separator fullWidth />
      <DetailRow title={getText('moreInformation.personalData.email')} description={maskEmail(email)} />
      <Separator fullWidth />
      <DetailRow
        title={getText('moreInformation.personalData.phone')}
        description={`+ ${countryCode} ${areaCode} ${number}`}
      />
      <Separator fullWidth />
      <View style={[styles.box, styles.info]}>
        <BodyText text={getText('moreInformation.info')} />
      </View>
      <View style={[styles.box, styles.advice]}>
        <Title accessibilityRole="header" text={getText('moreInformation.warning.title')} />
        {advice.map((text) => (
          <BodyText key={text} text={`• ${text}`} />
        ))}
      </View>
    </WhitePage>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  box: { marginTop: 16, padding: 16, borderRadius: 8 },
  info: { marginTop: 24, backgroundColor: Colors.newBackgroundGrey },
  advice: { gap: 8, borderWidth: 1, borderColor: Colors.paleOrange },
});
