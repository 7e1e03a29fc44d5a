import { BottomModal, MyButton, Notice, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  show: boolean;
  text: string;
  onClose: () => void;
  /** Called when the customer agrees. Without it, the sheet only informs. */
  onPressButton?: (() => void) | undefined;
};

/** The sheet that asks before a card is linked or unlinked. */
export const ConfirmModal = ({ show, text, onClose, onPressButton }: Props) => (
  <BottomModal visible={show} onClose={onClose} testID="ConfirmModal">
    <Notice drawing={<Zivu name="tarjeta" size={70} />} title={text}>
      {onPressButton ? (
        <MyButton
          label={getText('back')}
          backgroundColor={Colors.inputBackgroundGray}
          fontColor={Colors.brandBlue}
          onPressButton={onClose}
        />
      ) : null}
      <MyButton label={getText('ok')} onPressButton={onPressButton ?? onClose} />
    </Notice>
  </BottomModal>
);
