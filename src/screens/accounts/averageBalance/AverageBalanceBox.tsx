import { StyleSheet, View } from 'react-native';

import { BodyText, SecondLine, TextView, Zivu } from '@/components';
import { spokenSign } from '@/components/texts/spokenSign';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { AverageBalanceHelp } from './AverageBalanceHelp';

type Props = {
  average: number;
  /** The arrow beside the change; empty when there is no change to show. */
  didiName: DrawingName | '';
  /** The change from the previous month, in percent, without its sign. */
  deltaAverage: number;
  navigate: () => void;
};

export const AverageBalanceBox = ({ average, didiName, deltaAverage, navigate }: Props) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <BodyText color={Colors.white} text={getText('adi.averageBalance')} />
      <AverageBalanceHelp navigate={navigate} />
      <View style={styles.change}>
        {didiName ? <Zivu name={didiName} size={22} color={Colors.white} /> : null}
        <BodyText
          {...(didiName === 'arrowDown' && spokenSign(`-${deltaAverage.toFixed(2)}%`))}
          medium
          color={Colors.white}
          text={didiName ? `${deltaAverage.toFixed(2)}%` : '-'}
        />
      </View>
    </View>
    <View style={styles.line}>
      <TextView
        semiBold
        size={FontSizes.fontBigMedium}
        color={Colors.white}
        text={Formatter.currency(Math.abs(average))}
      />
      <SecondLine
        align="right"
        color={Colors.white}
        text={getText('adi.compareAverageBalance')}
        style={styles.against}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  lines: { gap: 4 },
  /** Items that don't fit wrap to the next line, still aligned to the right. */
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  against: { marginLeft: 'auto' },
});
