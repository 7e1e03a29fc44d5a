import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { AppPicture, Heading, ModalWithClose, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { Biometry } from '@/services/readBiometry';
import { Colors } from '@/theme/Colors';

type Props = { visible: boolean; biometryType: Biometry | undefined; onClose: () => void };

/** Suggests logging in with face or fingerprint, and leads to the screen where that is enabled. */
export function BiometricLoginModal({ visible, biometryType, onClose }: Props) {
  const navigation = useNavigation();
  const isFace = biometryType === 'face';

  function switchOn() {
    onClose();
    navigation.navigate('MoreInformationStack', { screen: 'SecurityAndPrivacyScreen' });
  }

  return (
    <ModalWithClose visible={visible} onPressClose={onClose} testID="BiometricLoginModal">
      <View style={styles.content}>
        <Heading
          align="center"
          accessibilityRole="header"
          text={getText('account.enableBiometricLoginModal.title')}
        />
        <AppPicture name={isFace ? 'face_id' : 'finger_print'} size={64} tintColor={Colors.newGreen} />
        <MyButton
          label={getText('account.enableBiometricLoginModal.subtitle', {
            twoFAType: getText(isFace ? 'twoFA.faceID' : 'twoFA.fingerPrint'),
          })}
          backgroundColor={Colors.dodgerBlue}
          onPressButton={switchOn}
          testID="BiometricLoginModal.button"
        />
      </View>
    </ModalWithClose>
  );
}

const styles = StyleSheet.create({ content: { alignItems: 'center', gap: 24, paddingVertical: 8 } });
