import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

import { BottomModal } from './BottomModal';

type Props = {
  showAlertModal: boolean;
  onClose: () => void;
  /** Called in place of `onClose` when a link is about to open another page. */
  onLink?: (() => void) | undefined;
  title?: string | undefined;
  subtitle?: string | undefined;
  /** A picture by name. */
  didi?: PictureName | undefined;
  /** Called when the only button is pressed. The parent must close the sheet. */
  onPressButton: () => void;
};

/** A sheet that says why something can't be done. */
export const AlertModal = ({
  showAlertModal,
  onClose,
  onLink,
  title = getText('alertError.title'),
  subtitle = getText('alertError.subtitle'),
  didi,
  onPressButton,
}: Props) => (
  <BottomModal showGreyHeader visible={showAlertModal} onClose={onClose} onLink={onLink}>
    <View style={styles.content}>
      <View style={styles.badge}>
        {didi ? <AppPicture name={didi} size={29} tintColor={Colors.white} /> : null}
      </View>
      <Heading align="center" text={title} style={styles.title} />
      <BodyText align="center" text={subtitle} />
      <MyButton
        fullWidth={false}
        label={getText('ok')}
        backgroundColor={Colors.springGreen}
        onPressButton={onPressButton}
        styles={styles.button}
      />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  badge: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.paleOrange,
  },
  title: { marginTop: 4, marginHorizontal: 32 },
  button: { minWidth: 121, marginTop: 16 },
});
