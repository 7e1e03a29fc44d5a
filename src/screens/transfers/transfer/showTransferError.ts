import { EnumCreateTransferErrors } from '@/constants/EnumCreateTransferErrors';
import { getText } from '@/i18n/getText';
import type { ConfirmScreenHandle } from '@/navigation/confirm/ConfirmScreen.types';
import { ServiceError } from '@/services/http/ServiceError';
import SessionStore from '@/store/SessionStore';
import { showErrorSheet } from '@/store/showErrorSheet';

const { TRANSFER_BLOQUED_ERROR, DESTINATION_RESTRICTED_OPERATION } = EnumCreateTransferErrors;

/** Shows why a transfer failed. For a destination that can't receive transfers, the screen has its own modal. */
export function showTransferError(
  error: unknown,
  screen: ConfirmScreenHandle,
  title = getText('transfers.errors.title'),
) {
  const { code } = ServiceError.from(error);
  if (code === TRANSFER_BLOQUED_ERROR) return screen.setState({ showTransferBlockedModal: true });
  const reason = code === DESTINATION_RESTRICTED_OPERATION && SessionStore.help.transfers?.disabledInternal;
  const subtitle = reason || getText(`transfers.errors.${code}`);
  showErrorSheet({ title, subtitle });
}
