import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferReason, TransferRecord } from '@/services/TransferService.types';
import Formatter from '@/utils/Formatter';

import { showTransferDoneScreen } from '../done/showTransferDoneScreen';
import { transferReceipt } from '../done/transferReceipt';
import type { TransferDraft, TransferNavigation } from '../TransferStackParams';
import { showTransferError } from '../transfer/showTransferError';
import { TransferBlockedModal } from '../transfer/TransferBlockedModal';
import { transferDetails } from '../transfer/transferDetails';
import { runSender } from './runSender';

type Confirmation = {
  /** The scheduled transfer that failed for lack of funds. */
  pending: Pick<TransferRecord, 'token' | 'amount' | 'concept' | 'updated'>;
  transfer: TransferDraft & { originAccount: SavingAccount };
  /** `undefined` when the transfer's reason is missing in the bank's list. */
  reason: TransferReason | undefined;
  navigation: TransferNavigation;
};

/** Returns the content of the confirmation page for a failed scheduled transfer, and the call that pays it. */
export function pendingConfirmation({
  pending,
  transfer: { originAccount, destination, contactNotVisible },
  reason,
  navigation,
}: Confirmation): ConfirmScreenData {
  const { token, amount, concept } = pending;
  const send = runSender(pending);

  const [sum, ...details] = transferDetails({ amount, originAccount, destination });
  return {
    isTransfer: true,
    details: [
      { ...sum, value: Formatter.currency(amount, originAccount.currency) },
      ...details,
      { title: getText('transferDetails.reason'), value: concept },
    ],
    renderFooter: (screen) => (
      <TransferBlockedModal
        visible={screen.state.showTransferBlockedModal}
        onClose={() => {
          screen.setState({ showTransferBlockedModal: false });
          navigation.navigate('TransfersHomeScreen');
        }}
      />
    ),
    btnTestID: 'TransferScreen.buttonSwipeConfirm',
    ...bankOperation({
      isWanted: send.isWanted,
      async send(tokenValidate, { reference }) {
        Analytics.track(Events.TRANSFERENCIAS.ACCION_MANUAL_TFP);
        if (!reason || !token) throw new Error('The bank needs the reason, and the run’s token');
        return send({
          account: originAccount,
          beneficiary: destination,
          reason,
          amount,
          reference,
          tokenValidate,
          contactNotVisible,
        });
      },
      onRefused: showTransferError,
      onAccepted: (sent) =>
        showTransferDoneScreen(navigation, {
          bodyTitle: getText('transfers.doneTitle'),
          bodySubtitle: getText('transfers.doneMessage'),
          currency: originAccount.currency,
          destinationName: destination.contactName,
          amount,
          showNewContactAdded: false,
          onCreateReceipt: transferReceipt(sent || token, destination.contactName),
        }),
    }),
  };
}
