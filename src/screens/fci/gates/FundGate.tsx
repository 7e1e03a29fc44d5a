import { FciMessageModal } from '@/components';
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

/** Returns a message's text, without the hours of a fund that has none. */
function wordsOf(message: GateMessage, fund: FciFund | undefined) {
  const { timeFrom: hourSince, timeTo: hourUntil } = fund ?? {};
  const percentage = PART_WHILE_CLOSED * 100;
  if (!hourSince || !hourUntil) {
    if (message === 'fundOutOfDate') return undefined;
    if (message === 'outOfDateWithdraw') return getText('fci.maximumAvailableForWithdrawal', { percentage });
  }
  return getText(`fci.modalMsg.${message}.subtitle`, { hourSince, hourUntil, percentage });
}

/** Shows the message of `checkOrder`: why an order can't begin, or a warning before it does. */
export function FundGate({ fund, message, onClose, onContinue }: Props) {
  const isWarning = message === 'investmentWarning';
  const shown = message ?? 'flowStatus'; // without a message, both sheets are hidden
  const mayGoOn = shown === 'outOfDateWithdraw';
  const back = getText(shown === 'flowStatus' ? 'ok' : 'back');
  return (
    <>
      <FciMessageModal
        visible={message !== undefined && !isWarning}
        title={getText(`fci.modalMsg.${shown}.title`)}
        subtitle={wordsOf(shown, fund)}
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
