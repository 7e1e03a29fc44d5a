import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Heading, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = {
  visible: boolean;
  title: string;
  subtitle: string;
  amount: number | string;
  onClose: () => void;
};

/** How much the card pays in a day. */
export const DebitLimitModal = ({ visible, title, subtitle, amount, onClose }: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="DebitLimitModal">
    <View style={styles.content}>
      <Heading align="center" accessibilityRole="header" text={title} />
      <BodyText align="center" text={subtitle} />
      <TextView
        bold
        align="center"
        size={FontSizes.thirtyTwo}
        color={Colors.mineShaft}
        text={Formatter.currency(amount, '$ ', 0)}
      />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({ content: { gap: 4, padding: 16, paddingBottom: 32 } });
