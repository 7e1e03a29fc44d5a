import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, MyButton } from '@/components';
import { getText } from '@/i18n/getText';

/** The name of the activated card, and the button that closes the page. */
export function CreditCardActivationFooter() {
  const navigation = useNavigation();
  return (
    <View style={styles.foot}>
      <View>
        <BodyText text={getText('credit.doneFooter.activatedYour')} />
        <Heading bold text={getText('credit.creditCard')} />
        <BodyText text={getText('credit.doneFooter.youCanUseItNow')} />
      </View>
      <MyButton
        label={getText('credit.doneFooter.finalize')}
        onPressButton={() => navigation.goBack()}
        testID="CreditCardActivationDoneScreen.buttonFinish"
      />
    </View>
  );
}

const styles = StyleSheet.create({ foot: { gap: 16 } });
