import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import type {
  ConfirmScreenData,
  ConfirmScreenHandle,
  ConfirmScreenState,
} from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import { reloadAccounts } from '@/services/reloadAccounts';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import type { TransferReason, TransferRecord } from '@/services/TransferService.types';
import { AppActions } from '@/store/appSlice';
import Formatter from '@/utils/Formatter';

import { showTransferDoneScreen } from '../done/showTransferDoneScreen';
import { transferReceipt } from '../done/transferReceipt';
import type { TransferDraft, TransferNavigation } from '../TransferStackParams';
import { showTransferError } from '../transfer/showTransferError';
import { TransferBlockedModal } from '../transfer/TransferBlockedModal';
import { transferDetails } from '../transfer/transferDetails';
import { transferSender } from '../transfer/transferSender';
import { notePaid } from './notePaid';
import { findPaid, keepPaid } from './paidRuns';

type Confirmation = {
  /** The run that waits. */
  pending: Pick<TransferRecord, 'token' | 'amount' | 'concept'>;
  transfer: TransferDraft & { originAccount: SavingAccount };
  /** Nothing when the bank's list has none like the run's. */
  reason: TransferReason | undefined;
  navigation: TransferNavigation;
};

/** What the confirmation shows of a run that waits for its funds, and how it is paid by hand. */
export function pendingConfirmation({
  pending: { token, amount, concept },
  transfer: { originAccount, destination, contactNotVisible },
  reason,
  navigation,
}: Confirmation): ConfirmScreenData {
  const send = transferSender();

  async function confirm(
    secondFactor: SecondFactorToken | null | undefined,
    { reference }: ConfirmScreenState,
    _params: unknown,
    screen: ConfirmScreenHandle,
  ) {
    Analytics.track(Events.TRANSFERENCIAS.ACCION_MANUAL_TFP);
    if (secondFactor === undefined) return;
    if (!reason) {
      AppActions.showError({ errorModal: { show: true, title: getText('transfers.errors.title') } });
      return;
    }
    let sent: string | undefined;
    try {
      const order = {
        account: originAccount,
        beneficiary: destination,
        reason,
        amount,
        reference,
        tokenValidate: secondFactor,
        contactNotVisible,
      };
      sent = (await findPaid(token)) ?? (await send(order));
    } catch (error) {
      showTransferError(error, { onBlocked: () => screen.setState({ showTransferBlockedModal: true }) });
      return;
    }

    // The money is on its way. Nothing that follows may look like a failure, nor keep the customer waiting.
    keepPaid(token, sent ?? '');
    const noted = notePaid(token);
    void reloadAccounts();
    showTransferDoneScreen(navigation, {
      bodyTitle: getText('transfers.doneTitle'),
      bodySubtitle: getText('transfers.doneMessage'),
      currency: originAccount.currency,
      destinationName: destination.contactName,
      amount,
      showNewContactAdded: false,
      onCreateReceipt: async () => transferReceipt((await noted) ? token : sent, destination.contactName)(),
    });
  }

  const [, ...details] = transferDetails({ amount, originAccount, destination });
  return {
    isTransfer: true,
    details: [
      { title: getText('transfers.amount'), value: Formatter.currency(amount, originAccount.currency) },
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
    withSecondFactor: true,
    btnTestID: 'TransferScreen.buttonSwipeConfirm',
    onPressAsyncBtn: confirm,
  };
}
