import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { BodyText, ContainerParent, Heading, LinkText, ListItem2 } from '@/components';
import { getText } from '@/i18n/getText';
import { perSession } from '@/services/perSession';
import { UserPhoneService } from '@/services/UserPhoneService';
import type { ValidationMethod } from '@/services/UserPhoneService.types';
import { Colors } from '@/theme/Colors';
import { phoneWithoutPrefix } from '@/utils/texts';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { PhoneScreensParams } from './PhoneScreensParams';
import { SupportOffer } from './SupportOffer';
import { showPhoneError } from './showPhoneError';

/** The number of failed calls from which the page offers the bank's support. */
const SUPPORT_FROM = 2;

/** Counts the failed calls of a session, since each corrected number opens the page anew. */
const calls = perSession(() => ({ failed: 0 }));

/** Asks whether to send the code by text message or by call. Each choice sends a new one. */
export default function StepSelectCodeChannel({
  navigation,
  route: {
    params: { phoneData },
  },
}: NativeStackScreenProps<PhoneScreensParams, 'StepSelectCodeChannel'>) {
  const { loading, waitFor } = useLoading();
  const [failures, setFailures] = useState(() => calls().failed);
  const value = phoneWithoutPrefix(phoneData).replaceAll(' ', '\u00a0'); // a number stays on one line

  async function send(validationMethod: ValidationMethod) {
    if (!phoneData) return;
    try {
      await whileHere(waitFor(UserPhoneService.verifyPhoneNumber({ ...phoneData, validationMethod })));
      navigation.navigate('StepValidationSmsScreen', {
        phoneData,
        validationMethod,
        validateFromHome: true,
      });
    } catch (error) {
      showPhoneError(error);
      calls().failed += 1;
      setFailures(calls().failed);
    }
  }

  return (
    <ContainerParent loading={loading} testID="StepSelectCodeChannel">
      <ScrollView contentContainerStyle={styles.content}>
        <Heading text={getText('obSelectCode.title')} />
        <BodyText text={getText('obSelectCode.subtitle')} />
        <ListItem2
          chevron
          title={getText('obSelectCode.sms')}
          subtitle={getText('obSelectCode.sendMessage', { value })}
          onPress={() => void send('sms')}
          style={styles.channel}
          testID="StepSelectCodeChannel.sms"
        />
        <ListItem2
          chevron
          title={getText('obSelectCode.call')}
          subtitle={getText('obSelectCode.callTo', { value })}
          onPress={() => void send('call')}
          style={styles.channel}
          testID="StepSelectCodeChannel.call"
        />
        <LinkText
          semiBold
          align="center"
          text={getText('obSelectCode.modifyTel')}
          onPress={() =>
            navigation.navigate('EnterSmsScreen', {
              phoneData,
              validateFromHome: true,
              goHomeFrom: 'HOME',
            })
          }
          style={styles.link}
        />
        {/* Somebody else may have the number, and customers can't reach their home before it is validated. */}
        {failures >= SUPPORT_FROM ? <SupportOffer /> : null}
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingTop: 24 },
  channel: { minHeight: 72, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
  link: { alignSelf: 'center', padding: 12 },
});
