import { use } from 'react';

import { ModalBase } from '@/components/modals/ModalBase';
import { ModalContext } from '@/components/modals/ModalContext';
import { Loader } from '@/components/progress/Loader';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

/** Hidden as soon as the modal starts to close, since the page below may already show its own loader. */
const Spinner = () =>
  use(ModalContext).shown ? <Loader visible announced backgroundColor={Colors.transparent} /> : null;

/** The spinner that covers every screen, turned on and off by `AppActions.showSpinner`. */
export function SpinnerModal() {
  const visible = useStore((state) => state.app.spinnerModal.show);
  return (
    <ModalBase visible={visible} veilColor="rgba(255, 255, 255, 0.8)">
      <Spinner />
    </ModalBase>
  );
}
