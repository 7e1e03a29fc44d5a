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
import type { TransferReason } from '@/services/TransferService.types';

import { showTransferDoneScreen } from '../done/showTransferDoneScreen';
import { transferReceipt } from '../done/transferReceipt';
import type { TransferDraft, TransferNavigation } from '../TransferStackParams';
import { defaultReason } from './defaultReason';
import { isEmailAccepted } from './isEmailAccepted';
import { showTransferError } from './showTransferError';
import { TransferConfirmFooter } from './TransferConfirmFooter';
import { transferDetails } from './transferDetails';
import { transferSender } from './transferSender';

type Confirmation = {
  transfer: TransferDraft & { originAccount: SavingAccount; amount: number };
  reasons: readonly TransferReason[];
  navigation: TransferNavigation<'TransferScreen'>;
};

/** What the confirmation shows of a transfer, and what it does once the customer has confirmed. */
export function transferConfirmation({ transfer, reasons, navigation }: Confirmation): ConfirmScreenData {
  const { originAccount, destination, amount, contactNotVisible, showNewContactAdded = false } = transfer;
  const send = transferSender();

  async function confirm(
    secondFactor: SecondFactorToken | null | undefined,
    { reason, reference, email }: ConfirmScreenState,
    _params: unknown,
    screen: ConfirmScreenHandle,
  ) {
    if (secondFactor === undefined || !isEmailAccepted(email)) return;
    let token: string | undefined;
    try {
      token = await send({
        account: originAccount,
        beneficiary: destination,
        reason,
        amount,
        reference,
        email: email as string | undefined,
        tokenValidate: secondFactor,
        contactNotVisible,
      });
    } catch (error) {
      showTransferError(error, { onBlocked: () => screen.setState({ showTransferBlockedModal: true }) });
      return;
    }

    // The money is on its way. Nothing that follows may look like a failure, nor keep the customer waiting.
    void reloadAccounts();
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
  }

  return {
    isTransfer: true,
    details: transferDetails({ amount, originAccount, destination }),
    reason: defaultReason(reasons),
    renderFooter: (screen) => (
      <TransferConfirmFooter
        screen={screen}
        reasons={reasons}
        onCloseBlocked={() => navigation.navigate('TransfersHomeScreen')}
      />
    ),
    withSecondFactor: true,
    btnTestID: 'TransferScreen.buttonSwipeConfirm',
    onPressAsyncBtn: confirm,
  };
}
