import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, Heading, ModalWithClose, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { TwoFAType } from '@/services/TwoFA';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { deviceFactors } from './deviceFactors';

type Props = { visible: boolean; twoFAType: TwoFAType; onCancel: () => void; onAccept: () => void };

/** A modal that offers to confirm payments by fingerprint, face or another check. Only its buttons close it. */
export function TwoFARequestModal({ visible, twoFAType, onCancel, onAccept }: Props) {
  const { label, picture } = deviceFactors[twoFAType];
  const name = { twoFAType: getText(label) };
  return (
    <ModalWithClose hideCloseButton visible={visible} onPressClose={noop}>
      <View style={styles.content}>
        <Heading
          align="center"
          accessibilityRole="header"
          text={getText('qr.confirmQR.twoFARequestModal.title', name)}
        />
        <View style={styles.tile}>
          <AppPicture name={picture} size={32} />
        </View>
        <BodyText align="center" text={getText('qr.confirmQR.twoFARequestModal.subtitle', name)} />
        <View style={styles.buttons}>
          <MyButton inverted label={getText('cancel')} onPressButton={onCancel} />
          <MyButton label={getText('qr.confirmQR.twoFARequestModal.button')} onPressButton={onAccept} />
        </View>
      </View>
    </ModalWithClose>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16 },
  tile: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
  buttons: { alignSelf: 'stretch' },
});
