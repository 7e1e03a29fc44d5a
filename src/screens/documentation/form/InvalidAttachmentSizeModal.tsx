import { useEffect, useEffectEvent } from 'react';

import { ModalWithClose, Notice, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

const SHOWN_MS = 3000;

type Props = { visible: boolean; onClose: () => void };

/** Says that a file is too large, and closes by itself. */
export function InvalidAttachmentSizeModal({ visible, onClose }: Props) {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(close, SHOWN_MS);
    return () => clearTimeout(timer);
  }, [visible]);
  return (
    <ModalWithClose hideCloseButton visible={visible} onPressClose={onClose}>
      <Notice
        drawing={<Zivu name="cross" size={56} color={Colors.grapefruit} />}
        title={getText('dia.attach.tooLarge.title')}
        text={getText('dia.attach.tooLarge.subtitle')}
      />
    </ModalWithClose>
  );
}
