import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet } from 'react-native';

import { ContainerParent, Heading, ListItem2 } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

import type { LoginStackParams } from './LoginStackParams';

export function ForgotSelectorScreen({
  navigation,
}: NativeStackScreenProps<LoginStackParams, 'ForgotSelectorScreen'>) {
  return (
    <ContainerParent testID="ForgotSelectorScreen">
      <ScrollView contentContainerStyle={styles.content}>
        <Heading text={getText('forgot.selectorScreen.title')} style={styles.question} />
        <ListItem2
          chevron
          title={getText('forgot.selectorScreen.myUserOption')}
          onPress={() => navigation.navigate('ForgotUserScreen', { validated: false })}
          style={styles.option}
          testID="ForgotSelectorScreen.buttonResetUser"
        />
        <ListItem2
          chevron
          title={getText('forgot.selectorScreen.myPasswordOption')}
          onPress={() =>
            navigation.navigate('ForgotPasswordStep1Screen', {
              validated: false,
              validateFromForgotPass: true,
            })
          }
          style={styles.option}
          testID="ForgotSelectorScreen.buttonResetPass"
        />
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingTop: 24 },
  question: { marginBottom: 4 },
  option: { minHeight: 56, borderWidth: 1, borderColor: Colors.borderGrey, backgroundColor: Colors.white },
});
