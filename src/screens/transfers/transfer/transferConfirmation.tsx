import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { TransferReason } from '@/services/TransferService.types';

import { showTransferDoneScreen } from '../done/showTransferDoneScreen';
import { transferReceipt } from '../done/transferReceipt';
import type { TransferDraft, TransferNavigation } from '../TransferStackParams';
import { checkEmail } from './checkEmail';
import { defaultReason } from './defaultReason';
import { showTransferError } from './showTransferError';
import { TransferConfirmFooter } from './TransferConfirmFooter';
import { transferDetails } from './transferDetails';
import { transferSender } from './transferSender';

type Confirmation = {
  transfer: TransferDraft & { originAccount: SavingAccount; amount: number };
  reasons: readonly TransferReason[];
  navigation: TransferNavigation<'TransferScreen'>;
};

/** Returns the content of the confirmation page for a transfer, and the call that sends it. */
export function transferConfirmation({ transfer, reasons, navigation }: Confirmation): ConfirmScreenData {
  const { originAccount, destination, amount, contactNotVisible, showNewContactAdded = false } = transfer;
  const send = transferSender();

  return {
    isTransfer: true,
    details: transferDetails({ amount, originAccount, destination }),
    reason: defaultReason(reasons),
    renderFooter: (screen) => <TransferConfirmFooter screen={screen} reasons={reasons} />,
    btnTestID: 'TransferScreen.buttonSwipeConfirm',
    ...bankOperation({
      isReady: ({ email }) => checkEmail(email),
      isWanted: send.isWanted,
      send: (tokenValidate, { reason, reference, email }) =>
        send({
          account: originAccount,
          beneficiary: destination,
          reason,
          amount,
          reference,
          email,
          tokenValidate,
          contactNotVisible,
        }),
      onRefused: showTransferError,
      onAccepted(token) {
        Analytics.track({
          ...Events.TRANSFERMONEY_FINISHED,
          param: { origin: originAccount.currency, amount, destination: destination.bank },
        });
        showTransferDoneScreen(navigation, {
          bodyTitle: getText('transfers.doneTitle'),
          bodySubtitle: getText('transfers.doneMessage'),
          currency: originAccount.currency,
          destinationName: destination.contactName,
          amount,
          showNewContactAdded,
          onCreateReceipt: transferReceipt(token, destination.contactName),
        });
      },
    }),
  };
}
