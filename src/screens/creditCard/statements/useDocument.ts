import { getText } from '@/i18n/getText';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';

const showFailure = () =>
  Message.current?.show(getText('creditCardStatements.errorPdf'), '', noop, noop, true, getText('ok'));

/** Brings a document to the screen; `loading` covers the page until it stands there. */
export function useDocument() {
  const { loading, waitFor } = useLoading();
  return { loading, show: (document: Promise<void>) => waitFor(document.catch(showFailure)) };
}
