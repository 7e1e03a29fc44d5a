import { AlertModal } from '@/components/modals/AlertModal';
import { exitApp } from '@/platform/exitApp';
import SessionStore from '@/store/SessionStore';

/** Says that all logins are off, and closes the app. Mount it only to show it: its texts load after the app's start. */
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
