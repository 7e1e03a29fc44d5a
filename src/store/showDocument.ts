import { openPdf } from '@/utils/openPdf';
import { whileHere } from '@/utils/whileHere';

import { showGenericError } from './showGenericError';

/**
 * Shows a document once the bank has sent it, unless the customer has left the page by then. `path` resolves to its
 * file. Never fails: `onFailure` informs the customer.
 */
export const showDocument = (
  path: Promise<string>,
  onFailure: (error: unknown) => void = showGenericError,
): Promise<void> => whileHere(path).then(openPdf).catch(onFailure);
