import { Separator, TextView, useLargeLetters } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { ReceiptColumns } from './ReceiptColumns';
import type { ReceiptKind } from './ReceiptKind';

type Props = Pick<ReceiptKind<never>, 'titles' | 'leftWidth'>;

const title = { bold: true, size: FontSizes.fontSubTitle, color: Colors.mineShaft } as const;

/** Names the columns. With large letters each row names its own parts. */
export function ReceiptTitles({ titles: [left, centre, right], leftWidth }: Props) {
  if (useLargeLetters()) return null;
  return (
    <>
      <ReceiptColumns
        leftWidth={leftWidth}
        left={<TextView {...title} text={left.trim()} />}
        centre={<TextView {...title} align="center" text={centre} />}
        right={<TextView {...title} align="right" text={right} />}
      />
      <Separator style={{ width: 'auto', alignSelf: 'stretch', marginHorizontal: 16 }} />
    </>
  );
}
