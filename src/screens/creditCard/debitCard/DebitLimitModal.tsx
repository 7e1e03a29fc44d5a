import { BottomModal, Notice, TextView } from '@/components';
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
    <Notice title={title} text={subtitle}>
      <TextView
        bold
        align="center"
        size={FontSizes.thirtyTwo}
        color={Colors.mineShaft}
        text={Formatter.currency(amount, '$ ', 0)}
      />
    </Notice>
  </BottomModal>
);
