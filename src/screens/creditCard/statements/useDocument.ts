import { getText } from '@/i18n/getText';
import { showDocument } from '@/store/showDocument';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

const showFailure = () => showMessageInfo('', getText('creditCardStatements.errorPdf'));

/** Shows a document once its file is saved, or tells that it couldn't be loaded. `loading` is true until then. */
export function useDocument() {
  const { loading, waitFor } = useLoading();
  return { loading, show: (path: Promise<string>) => showDocument(waitFor(path), showFailure) };
}
