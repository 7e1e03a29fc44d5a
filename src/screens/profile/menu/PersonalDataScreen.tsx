import { StyleSheet, View } from 'react-native';

import { BodyText, DetailRow, Loader, RetryLink, Separator, Title } from '@/components';
import { getText } from '@/i18n/getText';
import { phoneOrNone } from '@/services/phoneOrNone';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { phoneWithoutPrefix } from '@/utils/texts';
import { useAnswer } from '@/utils/useAnswer';

import { WhitePage } from '../WhitePage';
import { maskEmail } from './maskEmail';

/** The customer's user name, e-mail address and phone number. The bank's staff can change them, through the chat. */
export function PersonalDataScreen() {
  const known = useStore(({ app }) => app.userPhone);
  const { answer, loading, hasFailed, askAgain } = useAnswer({
    isOptional: true,
    ask: phoneOrNone, // the bank's staff may have changed it since the login
  });
  const phone = answer?.number ? answer : known;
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
        description={phoneWithoutPrefix(phone).replace('+', '+ ')}
      />
      {hasFailed ? (
        <View>
          <RetryLink onPress={askAgain} style={styles.retry} />
          {loading ? <Loader visible /> : null}
        </View>
      ) : null}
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
  retry: { paddingTop: 0, paddingBottom: 12, textAlign: 'right' },
  box: { marginTop: 16, padding: 16, borderRadius: 8 },
  info: { marginTop: 24, backgroundColor: Colors.newBackgroundGrey },
  advice: { gap: 8, borderWidth: 1, borderColor: Colors.paleOrange },
});
