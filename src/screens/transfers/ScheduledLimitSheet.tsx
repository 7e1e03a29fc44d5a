import { AskSheet } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';

type Props = {
  show: boolean;
  onClose: () => void;
  /** Opens the list of scheduled transfers, where that is possible. */
  onSeeTransfers?: (() => void) | undefined;
};

/** A sheet that tells that the limit of scheduled transfers is reached. */
export function ScheduledLimitSheet({ show, onClose, onSeeTransfers }: Props) {
  function acknowledge() {
    Analytics.track(Events.TRANSFERENCIAS.LIMITE_CANTIDAD_TFP);
    onClose();
    onSeeTransfers?.();
  }
  return (
    <AskSheet
      show={show}
      title={getText('transfers.limitScheduledTransfer')}
      text={getText('transfers.youCanHave3TP')}
      button={getText(onSeeTransfers ? 'transfers.seeMyTransfers' : 'ok')}
      onPress={acknowledge}
      onBack={onSeeTransfers && onClose}
    />
  );
}
