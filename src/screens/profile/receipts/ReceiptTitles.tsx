import { Separator, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { ReceiptColumns } from './ReceiptColumns';
import type { ReceiptTable } from './ReceiptKind';
import { useColumns } from './useColumns';

/** The titles of the columns. Hidden on screens without room for columns, where each row contains them. */
export function ReceiptTitles({ kind }: { kind: ReceiptTable }) {
  const { titles, hasLongTitles, isCentred } = kind;
  const [left, centre, right] = titles;
  if (!useColumns()) return null;
  const title = {
    bold: true,
    color: Colors.mineShaft,
    size: hasLongTitles ? FontSizes.fontMin : FontSizes.fontSubTitle,
  };
  return (
    <>
      <ReceiptColumns
        hasLongTitles={hasLongTitles}
        left={<TextView {...title} align={isCentred ? 'center' : 'left'} text={left.trim()} />}
        centre={<TextView {...title} align="center" text={centre} />}
        right={<TextView {...title} align={isCentred ? 'center' : 'right'} text={right} />}
      />
      <Separator style={{ width: 'auto', alignSelf: 'stretch', marginHorizontal: 16 }} />
    </>
  );
}
