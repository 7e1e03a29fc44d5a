import { AppPicture } from '@/components/drawings/AppPicture';
import { ChatMessenger } from '@/components/profile/ChatMessenger';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { noop } from '@/utils/noop';

import { CardNoticeModal } from './CardNoticeModal';

type Props = { visible?: boolean; onCancel?: () => void };

/** A sheet that tells how to have the plastic card replaced. */
export const ModalPlasticReplacement = ({ visible = false, onCancel = noop }: Props) => (
  <CardNoticeModal
    visible={visible}
    onCancel={onCancel}
    drawing={<AppPicture name="ic_tarjeta" size={56} />}
    title={getText('replacementCreditCard.title')}
    text={getText('replacementCreditCard.subtitle')}
    testID="ModalPlasticReplacement"
  >
    <ChatMessenger eventToTrack={Events.TARJETA_DE_CREDITO.TC_ACCION_REPOSICION_PLASTICO} />
  </CardNoticeModal>
);
