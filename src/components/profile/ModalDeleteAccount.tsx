import { ButtonPair } from '@/components/buttons/ButtonPair';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Notice } from '@/components/layout/Notice';
import { BottomModal } from '@/components/modals/BottomModal';
import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

type Props = { visible?: boolean; onPressClose?: () => void; openConfirmModal?: () => void };

/** A sheet that asks customers to confirm that they want to leave the bank. */
export const ModalDeleteAccount = ({
  visible = false,
  onPressClose = noop,
  openConfirmModal = noop,
}: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onPressClose} testID="ModalDeleteAccount">
    <Notice drawing={<AppPicture name="menu_didi" size={56} />} title={getText('modalDeleteAccount.title')}>
      <ButtonPair
        buttons={[
          { label: getText('cancel'), inverted: true, onPressButton: onPressClose },
          { label: getText('confirm'), onPressButton: openConfirmModal },
        ]}
      />
    </Notice>
  </BottomModal>
);
