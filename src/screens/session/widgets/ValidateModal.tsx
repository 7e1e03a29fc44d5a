import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { LinkText, MyButton, NewCenterModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; hiddenPhone: string | undefined; sendSms: () => void; onClose: () => void };

/** Shows the phone number before a code is sent, so that nobody waits for it on a phone they no longer have. */
export function ValidateModal({ visible, hiddenPhone, sendSms, onClose }: Props) {
  const navigation = useNavigation();
  const number = hiddenPhone?.replaceAll(' ', '\u00a0'); // stays on one line
  return (
    <NewCenterModal visible={visible} onClose={onClose} testID="ValidateModal">
      <Notice
        title={getText('forgotPassword.validatePhoneTitle')}
        text={getText('forgotPassword.codeSent', { hiddenPhone: number })}
      >
        <LinkText
          semiBold
          align="center"
          text={getText('forgotPassword.notMyPhone')}
          onPress={() => {
            onClose();
            navigation.navigate('LoginStack', { screen: 'NotMyPhoneScreen' });
          }}
          style={styles.link}
        />
        <MyButton
          label={getText('forgotPassword.sendCode')}
          onPressButton={sendSms}
          testID="ValidateButton"
        />
      </Notice>
    </NewCenterModal>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center', padding: 12 } });
