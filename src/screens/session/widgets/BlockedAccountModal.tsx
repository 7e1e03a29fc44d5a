import { useNavigation } from '@react-navigation/native';

import { MyButton } from '@/components/buttons/MyButton';
import { getText } from '@/i18n/getText';

import { LoginSheet } from './LoginSheet';

type Props = { visible: boolean; onClose: () => void };

/** Says that the login is blocked after too many wrong passwords, and leads to a new one. */
export function BlockedAccountModal({ visible, onClose }: Props) {
  const navigation = useNavigation();
  return (
    <LoginSheet
      visible={visible}
      onClose={onClose}
      title={getText('login.errors.loginAttemptsFailed.title')}
      text={getText('login.errors.loginAttemptsFailed.subtitle')}
      testID="BlockedAccountModal"
    >
      <MyButton
        label={getText('login.errors.loginAttemptsFailed.buttonText')}
        onPressButton={() => {
          onClose();
          navigation.navigate('LoginStack', { screen: 'ForgotPasswordStep1Screen' });
        }}
        testID="BlockedAccountModal.button"
      />
    </LoginSheet>
  );
}
