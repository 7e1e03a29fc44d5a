import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { Message } from '@/utils/message';
import { noop } from '@/utils/noop';

const showFailure = () =>
  Message.current?.show(getText('creditCardStatements.errorPdf'), '', noop, noop, true, getText('ok'));

/** Brings a document to the screen; `loading` covers the page until it stands there. */
export function useDocument() {
  const [loading, setLoading] = useState(false);
  async function show(open: () => Promise<void>): Promise<void> {
    setLoading(true);
    await open().catch(showFailure);
    setLoading(false);
  }
  return { loading, show };
}
