import { PagedList } from '@/components';
import { showDocument } from '@/store/showDocument';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';

import type { ReceiptKind } from './ReceiptKind';
import { ReceiptRow } from './ReceiptRow';
import { ReceiptTitles } from './ReceiptTitles';

/** The operations of one kind, each with its receipt. */
export function ReceiptsList<Row>({ kind }: { kind: ReceiptKind<Row> }) {
  const { loading: opening, waitFor } = useLoading();

  function open(row: Row) {
    const none = kind.whyNone?.(row);
    if (none) showMessageInfo(none.text, none.title);
    // After a failure the list stays open, so that the customer can try again.
    else void showDocument(waitFor(kind.createReceipt(row)));
  }

  return (
    <PagedList
      loading={opening}
      service={kind.getPage}
      pageSize={kind.pageSize}
      keyExtractor={(_, index) => String(index)} // some operations have nothing that identifies them
      ListHeaderComponent={<ReceiptTitles kind={kind} />}
      renderItem={({ item }) => (
        <ReceiptRow kind={kind} cells={kind.cellsOf(item)} onPress={() => open(item)} />
      )}
    />
  );
}
