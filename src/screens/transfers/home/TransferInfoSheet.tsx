import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Heading, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import { useHelp } from '@/store/useHelp';

type Props = { visible: boolean; onClose: () => void };

/** A sheet with the bank's notice about transfers. */
export function TransferInfoSheet({ visible, onClose }: Props) {
  const { in_info_header, in_info_body, in_info_footer } = useHelp().transfers ?? {};
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="TransferInfoSheet">
      <View style={styles.content}>
        <Heading align="center" text={in_info_header} />
        <BodyText align="center" lines={6} text={in_info_body} />
        <BodyText align="center" lines={6} text={in_info_footer} />
        <MyButton label={getText('ok')} onPressButton={onClose} styles={styles.button} />
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 24 },
  button: { marginTop: 16 },
});
