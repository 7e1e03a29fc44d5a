import { useState } from 'react';

import { PagedList } from '@/components';
import { noop } from '@/utils/noop';
import { openPdf } from '@/utils/openPdf';

import type { ReceiptKind } from './ReceiptKind';
import { ReceiptRow } from './ReceiptRow';
import { ReceiptTitles } from './ReceiptTitles';

/** The operations of one kind, each with its receipt. */
export function ReceiptsList<Row>({ kind }: { kind: ReceiptKind<Row> }) {
  const [opening, setOpening] = useState(false);

  async function open(row: Row) {
    setOpening(true);
    await kind.createReceipt(row).then(openPdf).catch(noop); // the list stays, to try again
    setOpening(false);
  }

  return (
    <PagedList
      loading={opening}
      service={kind.getPage}
      pageSize={kind.pageSize}
      keyExtractor={kind.keyOf}
      ListHeaderComponent={<ReceiptTitles titles={kind.titles} hasLongTitles={kind.hasLongTitles} />}
      renderItem={({ item }) => (
        <ReceiptRow
          titles={kind.titles}
          hasLongTitles={kind.hasLongTitles}
          cells={kind.cellsOf(item)}
          onPress={() => void open(item)}
        />
      )}
    />
  );
}
