import { StyleSheet, View } from 'react-native';

import { BodyText, DetailRow, SecondLine, Title, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';

import { ReceiptColumns } from './ReceiptColumns';
import type { ReceiptCells, ReceiptTable } from './ReceiptKind';
import { useColumns } from './useColumns';

type Props = { kind: ReceiptTable; cells: ReceiptCells; onPress: () => void };

/** The row of an operation. Its icon shows that a press opens a file. */
export function ReceiptRow({ kind, cells: [left, centre, right], onPress }: Props) {
  const { titles, hasLongTitles, isCentred } = kind;
  const hasColumns = useColumns();
  const didi = <Zivu name="file-download" size={30} color={Colors.dodgerBlue} />;
  return (
    <Touchable onPress={onPress}>
      {hasColumns ? (
        <ReceiptColumns
          hasLongTitles={hasLongTitles}
          left={<SecondLine align={isCentred ? 'center' : 'left'} text={left} />}
          centre={<BodyText medium align="center" text={centre} />}
          right={<Title align={isCentred ? 'center' : 'right'} text={right} />}
          didi={didi}
        />
      ) : (
        <View style={styles.named}>
          <View style={styles.details}>
            {[left, centre, right].map((text, index) => (
              <DetailRow
                key={titles[index]}
                title={titles[index]?.replace('\n', ' ').trim() ?? ''}
                description={text}
              />
            ))}
          </View>
          {didi}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  named: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  details: { flex: 1 },
});
