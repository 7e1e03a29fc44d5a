import { getText } from '@/i18n/getText';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

const showFailure = () => showMessageInfo('', getText('creditCardStatements.errorPdf'));

/** Shows a document, or tells that it couldn't be loaded. `loading` is true until then. */
export function useDocument() {
  const { loading, waitFor } = useLoading();
  return { loading, show: (document: Promise<void>) => waitFor(document.catch(showFailure)) };
}
