import { BottomModal, Figures, Notice } from '@/components';
import Formatter from '@/utils/Formatter';

type Props = {
  visible: boolean;
  title: string;
  subtitle: string;
  amount: number | string;
  onClose: () => void;
};

/** A sheet with the card's daily limit. */
export const DebitLimitModal = ({ visible, title, subtitle, amount, onClose }: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="DebitLimitModal">
    <Notice title={title} text={subtitle}>
      <Figures bold align="center" text={Formatter.currency(amount, '$ ', 0)} />
    </Notice>
  </BottomModal>
);
