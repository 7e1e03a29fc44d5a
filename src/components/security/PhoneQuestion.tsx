import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { ListItem2 } from '@/components/lists/ListItem2';
import { Heading } from '@/components/texts/Heading';
import { TextView } from '@/components/texts/TextView';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { UserPhone } from '@/store/appSlice';
import { Colors } from '@/theme/Colors';
import { phoneWithoutPrefix } from '@/utils/texts';

type Props = {
  userPhone: UserPhone | undefined;
  /** Called after every answer, once the next page is open, to close the sheet. */
  onAnswer: () => void;
};

/**
 * Asks whether the stored phone number is right, or for a number if there is none. Each answer starts its validation.
 */
export function PhoneQuestion({ userPhone, onAnswer }: Props) {
  const navigation = useNavigation();

  function confirm() {
    Analytics.track(Events.VALIDATE_PHONE.CLICK_CONFIRMACION_TELEFONO_CORRECTO);
    navigation.navigate('GenericStack', {
      screen: 'StepSelectCodeChannel',
      params: { phoneData: userPhone, validateFromHome: true },
    });
    onAnswer();
  }

  function change() {
    navigation.navigate('GenericStack', {
      screen: 'EnterSmsScreen',
      params: { phoneData: userPhone, validateFromHome: true, goHomeFrom: 'HOME' },
    });
    onAnswer();
  }

  const number = phoneWithoutPrefix(userPhone);
  if (!number)
    return (
      <View style={styles.content}>
        <View style={styles.question}>
          <Heading align="center" text={getText('verifyPhoneModal.title')} />
        </View>
        <ListItem2 chevron title={getText('OB.stepEnterSms.title').replace('\n', ' ')} onPress={change} />
      </View>
    );
  return (
    <View style={styles.content}>
      <View style={styles.question}>
        <Heading align="center" text={getText('OB.stepValidationSms.isThisYourNumber')} />
        <TextView align="center" color={Colors.mineShaft} text={number} />
      </View>
      <ListItem2 underline chevron title={getText('OB.stepValidationSms.isCorrect')} onPress={confirm} />
      <ListItem2 chevron title={getText('OB.stepValidationSms.modifyNumber')} onPress={change} />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 8, paddingBottom: 24 },
  question: { gap: 4, paddingHorizontal: 16, marginBottom: 16 },
});
