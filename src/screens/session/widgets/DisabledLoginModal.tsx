import { AlertModal } from '@/components/modals/AlertModal';
import { exitApp } from '@/platform/exitApp';
import { useHelp } from '@/store/useHelp';

/** Says that all logins are off, and closes the app. Mount it only to show it. */
export function DisabledLoginModal() {
  const { disabled_header, disabled_body } = useHelp().login ?? {};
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
