import { AlertModal } from '@/components/modals/AlertModal';
import { exitApp } from '@/platform/exitApp';
import SessionStore from '@/store/SessionStore';

/** The bank lets nobody in for the moment, and says why. The app ends with it. Drawn late, so that it finds the texts. */
export function DisabledLoginModal() {
  const { disabled_header, disabled_body } = SessionStore.help.login ?? {};
  return (
    <AlertModal
      showAlertModal
      didi="alert_2"
      title={disabled_header}
      subtitle={disabled_body}
      onClose={exitApp}
      onPressButton={exitApp}
    />
  );
}
