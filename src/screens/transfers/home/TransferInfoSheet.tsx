import { StyleSheet, View } from 'react-native';

import { BottomModal, Heading, MyButton, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { visible: boolean; onClose: () => void };

/** What the bank wants everybody to know about transfers. */
export function TransferInfoSheet({ visible, onClose }: Props) {
  const { in_info_header, in_info_body, in_info_footer } = SessionStore.help.transfers ?? {};
  const text = { align: 'center', lines: 6, size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="TransferInfoSheet">
      <View style={styles.content}>
        <Heading align="center" text={in_info_header} />
        <TextView {...text} text={in_info_body} />
        <TextView {...text} text={in_info_footer} />
        <MyButton label={getText('ok')} onPressButton={onClose} styles={styles.button} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
  button: { marginTop: 16 },
});
