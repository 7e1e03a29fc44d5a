import { StyleSheet, View } from 'react-native';

import { BodyText, DetailRow, SecondLine, Title, Touchable, useLargeLetters, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';

import { ReceiptColumns } from './ReceiptColumns';
import type { ReceiptCells, ReceiptKind } from './ReceiptKind';

type Props = Pick<ReceiptKind<never>, 'titles' | 'leftWidth'> & { cells: ReceiptCells; onPress: () => void };

/** An operation. The drawing says that there is a file behind it. */
export function ReceiptRow({ titles, leftWidth, cells: [left, centre, right], onPress }: Props) {
  const isLarge = useLargeLetters();
  const didi = <Zivu name="file-download" size={30} color={Colors.dodgerBlue} />;
  return (
    <Touchable onPress={onPress}>
      {isLarge ? (
        <View style={styles.large}>
          <View style={styles.details}>
            {[left, centre, right].map((text, index) => (
              <DetailRow key={titles[index]} title={titles[index] ?? ''} description={text} />
            ))}
          </View>
          {didi}
        </View>
      ) : (
        <ReceiptColumns
          leftWidth={leftWidth}
          left={<SecondLine text={left} />}
          centre={<BodyText medium align="center" text={centre} />}
          right={<Title align="right" text={right} />}
          didi={didi}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  large: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  details: { flex: 1 },
});
