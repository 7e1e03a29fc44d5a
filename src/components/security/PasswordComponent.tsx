import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { SecureInput } from '@/components/inputs/SecureInput';
import { SecondLine } from '@/components/texts/SecondLine';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { frame } from '@/theme/frame';
import { noop } from '@/utils/noop';

import { ConditionView } from './ConditionView';
import { checkPassword } from './checkPassword';

type Props = {
  /** The user name, which the password must not contain. */
  username?: string | undefined;
  /** Called with the accepted password, and with its repetition, which is the same. */
  onPress?: ((password: string, confirmation: string) => void) | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A form to choose a new password. Its parent sends it. */
export function PasswordComponent({ username, onPress = noop, style }: Props) {
  const [password, setPassword] = useState('');
  const [confirmPass, setConfirmPass] = useState('');
  const { length, letters, notTheUser } = checkPassword(password, username);
  const differs = password !== confirmPass;
  const mismatch = getText('forgot.msgNotEquals');
  const fieldOf = (label: string) =>
    ({
      hidden: true,
      autoComplete: 'new-password',
      error: differs,
      label,
      placeholder: differs ? mismatch : label,
    }) as const;
  return (
    <View style={[styles.form, style]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <SecureInput
          {...fieldOf(getText('forgot.newPass'))}
          value={password}
          onChange={(text) => setPassword(text.trim())}
          testID="PasswordComponent.InputNewPass"
        />
        <View style={styles.rules}>
          <Title text={getText('conditionPass.title')} />
          <ConditionView text={getText('conditionPass.condition1')} checked={length} />
          <ConditionView text={getText('conditionPass.condition2')} checked={letters} />
          <ConditionView text={getText('conditionPass.condition3')} checked={letters} />
          <ConditionView text={getText('conditionPass.condition4')} checked={password !== '' && notTheUser} />
        </View>
        <SecureInput
          {...fieldOf(getText('forgot.confirmPass'))}
          value={confirmPass}
          onChange={(text) => setConfirmPass(text.trim())}
          testID="PasswordComponent.InputConfirmPass"
        />
        <SecondLine
          accessibilityLiveRegion="polite"
          align="center"
          color={Colors.red}
          text={differs ? mismatch : ' '}
        />
      </ScrollView>
      <View style={styles.footer}>
        <MyButton
          label={getText('forgot.confirmPass')}
          disabled={differs || !length || !letters || !notTheUser}
          onPressButton={() => onPress(password, confirmPass)}
          testID="PasswordComponent.SendButton"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  content: { gap: 16, padding: 16, paddingTop: 24 },
  rules: { ...frame, gap: 8, padding: 16 },
  footer: { paddingHorizontal: 16, paddingBottom: 16 },
});
