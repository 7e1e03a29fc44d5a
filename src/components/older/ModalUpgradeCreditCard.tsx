import { CardNoticeModal } from '@/components/cards/CardNoticeModal';
import { AppPicture } from '@/components/drawings/AppPicture';
import { ChatMessenger } from '@/components/profile/ChatMessenger';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

type Props = { visible?: boolean; onCancel?: () => void };

/** A sheet that tells how to upgrade the credit card. */
export const ModalUpgradeCreditCard = ({ visible = false, onCancel = noop }: Props) => (
  <CardNoticeModal
    isCrossOutside
    visible={visible}
    onCancel={onCancel}
    drawing={<AppPicture name="ic_upgrade_card" size={56} />}
    title={getText('upgradeCreditCard.title')}
    text={getText('upgradeCreditCard.subtitle')}
    testID="ModalUpgradeCreditCard"
  >
    <ChatMessenger eventToTrack={Events.TARJETA_DE_CREDITO.TC_ACCION_UPGRADE} />
  </CardNoticeModal>
);
