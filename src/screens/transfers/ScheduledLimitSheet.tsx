import { AskSheet } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';

type Props = {
  show: boolean;
  onClose: () => void;
  /** Leads to the scheduled transfers, where there is a way. */
  onSeeTransfers?: (() => void) | undefined;
};

/** So many transfers are scheduled that there can't be another one. */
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
