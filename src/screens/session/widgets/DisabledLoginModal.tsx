import { AlertModal } from '@/components/modals/AlertModal';
import { exitApp } from '@/platform/exitApp';
import { useHelp } from '@/store/useHelp';

type Props = {
  /** Called when a link is about to open another page, which works without a login. */
  onLink: () => void;
};

/** Says that all logins are off, and closes the app. Mount it only to show it. */
export function DisabledLoginModal({ onLink }: Props) {
  const { disabled_header, disabled_body } = useHelp().login ?? {};
  return (
    <AlertModal
      showAlertModal
      didi="alert_2"
      title={disabled_header}
      subtitle={disabled_body}
      onClose={exitApp}
      onLink={onLink}
      onPressButton={exitApp}
    />
  );
}
