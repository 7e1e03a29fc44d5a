import { Separator, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { ReceiptColumns } from './ReceiptColumns';
import type { ReceiptKind } from './ReceiptKind';
import { useColumns } from './useColumns';

type Props = Pick<ReceiptKind<never>, 'titles' | 'hasLongTitles'>;

/** Names the columns. Where there are none, each row names its own parts. */
export function ReceiptTitles({ titles: [left, centre, right], hasLongTitles }: Props) {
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
        left={<TextView {...title} text={left.trim()} />}
        centre={<TextView {...title} align="center" text={centre} />}
        right={<TextView {...title} align="right" text={right} />}
      />
      <Separator style={{ width: 'auto', alignSelf: 'stretch', marginHorizontal: 16 }} />
    </>
  );
}
