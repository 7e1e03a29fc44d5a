import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, BottomModalMultiple, Heading, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { launchMailApp } from '@/utils/openers';

type Props = {
  /** Says what the e-mail contains, and ends in "en " for the address. */
  text: string;
  /** Empty when unknown; the sheet is closed while `undefined`. */
  address: string | undefined;
  /** Called when the customer got no e-mail. Without it, the button for that is hidden. */
  onNoMail?: (() => void) | undefined;
  onClose: () => void;
};

/** Says that an e-mail has been sent, and to which address. */
export const ConfirmModal = ({ text, address, onNoMail, onClose }: Props) => (
  <BottomModalMultiple visible={address !== undefined} onClose={onClose} testID="ConfirmModal">
    <View style={styles.content}>
      <AppPicture name="check_large" size={56} />
      <Heading align="center" text={getText('forgotPassword.validated')} />
      <BodyText align="center" color={Colors.mineShaft} style={styles.text}>
        {address ? text : text.replace(/ en $/, '.')}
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
