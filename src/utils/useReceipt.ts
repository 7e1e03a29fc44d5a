import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getText } from '@/i18n/getText';
import { remove } from '@/platform/files';
import { shareFile } from '@/platform/share';

import { Logger } from './Logger';
import { openPdf } from './openPdf';
import Toast from './Toast';
import { whileHere } from './whileHere';

type Path = string | null | undefined;

type Options = {
  /** Writes the document. Returns its path, or `undefined` or `null` when there is no document. */
  handleCreateReceipt: () => Promise<Path>;
};

const sharePdf = (path: string) => shareFile(path, 'Lumo');
const record = (label: string) => (error: unknown) => Logger.log(label, error);

/**
 * The receipt of a finished operation, as one file: created by `createReceipt` or when it is first needed, and deleted
 * when the component unmounts. `loading` is for the buttons that open and share it.
 */
export function useReceipt({ handleCreateReceipt }: Options) {
  const [running, setRunning] = useState(0);
  const kept = useRef<Path>(undefined);
  const closed = useRef(false);
  async function deleteReceipt() {
    closed.current = true;
    if (kept.current) await remove(kept.current).catch(record('Error al borrar archivo'));
  }

  const close = useEffectEvent(() => void deleteReceipt());
  useEffect(() => () => close(), []);

  function busy<Result>(work: () => Promise<Result>): Promise<Result> {
    setRunning((count) => count + 1);
    return work().finally(() => setRunning((count) => count - 1));
  }

  const createReceipt = () =>
    busy(async () => {
      const path = await handleCreateReceipt();
      kept.current = path;
      if (closed.current) await deleteReceipt();
      return path;
    });

  const getReceipt = async () => kept.current || createReceipt();

  async function withReceipt(use: (path: string) => Promise<void>, failure: string) {
    try {
      const path = await whileHere(getReceipt());
      if (closed.current) return; // the receipt would seem to belong to the operation that is shown now
      if (path) await busy(() => use(path));
      else Toast.show(getText('transfers.errors.receiptCreation'));
    } catch (error) {
      record(failure)(error);
    }
  }

  return {
    loading: running > 0,
    createReceipt,
    getReceipt,
    deleteReceipt,
    openReceipt: () => withReceipt(openPdf, 'ShowReceiptError'),
    shareReceipt: () => withReceipt(sharePdf, 'ShareReceiptError'),
  };
}
