import { FciMessageModal } from '@/components';
import { useLastWhile } from '@/components/modals/useLastWhile';
import { getText } from '@/i18n/getText';
import type { FciFund } from '@/services/FciService.types';

import { PART_WHILE_CLOSED } from '../order/checkRescue';
import type { GateMessage } from './checkOrder';
import { FciInvestmentWarningModal } from './FciInvestmentWarningModal';

type Props = {
  fund: FciFund | undefined;
  message: GateMessage | undefined;
  onClose: () => void;
  onContinue: () => void;
};

/** Shows the message of `checkOrder`: why an order can't begin, or a warning before it does. */
export function FundGate({ fund, message, onClose, onContinue }: Props) {
  const isWarning = message === 'investmentWarning';
  const shown = useLastWhile(message !== undefined && !isWarning, message) ?? 'flowStatus';
  const hours = {
    hourSince: fund?.timeFrom,
    hourUntil: fund?.timeTo,
    percentage: PART_WHILE_CLOSED * 100,
  };
  const mayGoOn = shown === 'outOfDateWithdraw';
  // The text of `fundOutOfDate` names the hours, which are unknown if the bank no longer lists the fund.
  const hasWords = fund !== undefined || shown !== 'fundOutOfDate';
  const back = getText(shown === 'flowStatus' ? 'ok' : 'back');
  return (
    <>
      <FciMessageModal
        visible={message !== undefined && !isWarning}
        title={getText(`fci.modalMsg.${shown}.title`)}
        subtitle={hasWords ? getText(`fci.modalMsg.${shown}.subtitle`, hours) : undefined}
        firstButtonText={mayGoOn ? getText('continue') : back}
        firstButtonAction={mayGoOn ? onContinue : onClose}
        secondButtonText={back}
        secondButtonAction={mayGoOn ? onClose : undefined}
      />
      <FciInvestmentWarningModal
        visible={isWarning}
        fundRisk={fund?.fundRisk}
        firstButtonText={getText('continue')}
        firstButtonAction={onContinue}
        secondButtonText={getText('back')}
        secondButtonAction={onClose}
      />
    </>
  );
}
