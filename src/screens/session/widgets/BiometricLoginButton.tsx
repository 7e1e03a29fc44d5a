import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import type { Biometry } from '@/services/readBiometry';
import { Colors } from '@/theme/Colors';

type Props = { biometryType: Biometry; onPress: () => void };

export function BiometricLoginButton({ biometryType, onPress }: Props) {
  const isFace = biometryType === 'face';
  return (
    <Touchable onPress={onPress} style={styles.button} testID="LoginScreen.biometricButton">
      <AppPicture name={isFace ? 'face_id' : 'finger_print'} size={40} tintColor={Colors.dodgerBlue} />
      <BodyText
        medium
        align="center"
        text={getText(isFace ? 'biometricLogin.loginFaceIDButton' : 'biometricLogin.loginTouchIDButton')}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', gap: 8, padding: 8 },
});
