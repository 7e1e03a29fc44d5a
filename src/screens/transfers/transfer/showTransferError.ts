import { EnumCreateTransferErrors } from '@/constants/EnumCreateTransferErrors';
import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { ServiceError } from '@/services/http/ServiceError';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';

const { TRANSFER_BLOQUED_ERROR, DESTINATION_RESTRICTED_OPERATION } = EnumCreateTransferErrors;

function sheetOf(code: string | number, title: string) {
  if (code === WRONG_CODE) return { title: getText('tokenError'), subtitle: getText('information') };
  const reason = code === DESTINATION_RESTRICTED_OPERATION && SessionStore.help.transfers?.disabledInternal;
  return { title, subtitle: reason || getText(`transfers.errors.${code}`) };
}

type Options = {
  title?: string;
  /** The destination takes no transfers: the screen has a modal of its own for that. */
  onBlocked: () => void;
};

/** Says why a transfer could not be made, now or on a later day. */
export function showTransferError(
  error: unknown,
  { title = getText('transfers.errors.title'), onBlocked }: Options,
): void {
  const { code } = ServiceError.from(error);
  if (code === TRANSFER_BLOQUED_ERROR) onBlocked();
  else AppActions.showError({ errorModal: { show: true, ...sheetOf(code, title) } });
}
