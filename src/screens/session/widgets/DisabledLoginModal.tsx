import { AlertModal } from '@/components/modals/AlertModal';
import { exitApp } from '@/platform/exitApp';
import SessionStore from '@/store/SessionStore';

/** Says that all logins are switched off, and closes the app. Render it only when needed: its texts load late. */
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
