import { AlertModal } from '@/components/modals/AlertModal';
import { exitApp } from '@/platform/exitApp';
import SessionStore from '@/store/SessionStore';

type Props = { visible: boolean; onClose: () => void };

/** The bank lets nobody in for the moment, and says why. The app ends with it. */
export function DisabledLoginModal({ visible, onClose }: Props) {
  const { disabled_header, disabled_body } = SessionStore.help.login ?? {};
  function leave() {
    onClose();
    exitApp();
  }
  return (
    <AlertModal
      showAlertModal={visible}
      didi="alert_2"
      title={disabled_header}
      subtitle={disabled_body}
      onClose={leave}
      onPressButton={leave}
    />
  );
}
