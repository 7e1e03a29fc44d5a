import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BottomModalMultiple, Heading, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { launchMailApp } from '@/utils/openers';

type Props = {
  /** What the mail brings; the address stands behind it. */
  text: string;
  address: string | undefined;
  /** Offers a way on to who got no mail. */
  onNoMail?: (() => void) | undefined;
  onClose: () => void;
};

/** The mail is on its way. */
export const ConfirmModal = ({ text, address, onNoMail, onClose }: Props) => (
  <BottomModalMultiple visible={address !== undefined} onClose={onClose} testID="ConfirmModal">
    <View style={styles.content}>
      <AppPicture name="check_large" size={56} />
      <Heading align="center" text={getText('forgotPassword.validated')} />
      <BodyText align="center" color={Colors.mineShaft} style={styles.text}>
        {text}
        <BodyText bold text={address} />
      </BodyText>
      <View style={styles.buttons}>
        {onNoMail ? (
          <MyButton
            inverted
            label={getText('forgotPassword.emailNotSend')}
            onPressButton={() => {
              onClose();
              onNoMail();
            }}
            testID="ConfirmModal.buttonFirstAction"
          />
        ) : null}
        <MyButton
          label={getText('forgotPassword.openEmail')}
          onPressButton={() => {
            onClose();
            void launchMailApp();
          }}
        />
      </View>
    </View>
  </BottomModalMultiple>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  text: { alignSelf: 'stretch' }, // a long address breaks at the edge
  buttons: { alignSelf: 'stretch', marginTop: 8 },
});
