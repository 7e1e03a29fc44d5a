import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { Notice } from '@/components/layout/Notice';
import { BottomModal } from '@/components/modals/BottomModal';
import { CARD_CANCELLATION_PAGE } from '@/constants/config';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { openUrl } from '@/platform/open';
import { Analytics } from '@/services/Analytics';
import { noop } from '@/utils/noop';

type Props = { visible?: boolean; onClose?: () => void };

/** A sheet that leads to the form to cancel a credit card. */
export function ModalDeleteCreditCard({ visible = false, onClose = noop }: Props) {
  function openForm() {
    Analytics.track(Events.TARJETA_DE_CREDITO.TC_ACCION_PEDIDO_BAJA);
    void openUrl(CARD_CANCELLATION_PAGE);
  }
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="ModalDeleteCreditCard">
      <Notice
        drawing={<AppPicture name="tc_error" size={48} />}
        title={getText('deleteCreditCard.title')}
        text={getText('deleteCreditCard.subtitle')}
      >
        <MyButton label={getText('deleteCreditCard.button')} onPressButton={openForm} />
      </Notice>
    </BottomModal>
  );
}
