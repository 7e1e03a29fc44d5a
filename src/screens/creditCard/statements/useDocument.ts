import { getText } from '@/i18n/getText';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

const showFailure = () => showMessageInfo('', getText('creditCardStatements.errorPdf'));

/** Brings a document to the screen; `loading` covers the page until it stands there. */
export function useDocument() {
  const { loading, waitFor } = useLoading();
  return { loading, show: (document: Promise<void>) => waitFor(document.catch(showFailure)) };
}
