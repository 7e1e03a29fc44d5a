import { ModalBase } from '@/components/modals/ModalBase';
import { Loader } from '@/components/progress/Loader';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

/** The spinner that covers every screen, turned on and off by `AppActions.showSpinner`. */
export function SpinnerModal() {
  const visible = useStore((state) => state.app.spinnerModal.show);
  return (
    <ModalBase visible={visible} veilColor="rgba(255, 255, 255, 0.8)">
      <Loader announced visible={visible} backgroundColor={Colors.transparent} />
    </ModalBase>
  );
}
