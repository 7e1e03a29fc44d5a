import { StyleSheet, View } from 'react-native';

import { BodyText, Separator, Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import type { FciTenureItem } from '@/services/FciService.types';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';
import Formatter from '@/utils/Formatter';

import { FciDidiComponent } from '../FciDidiComponent';
import { isSettled } from '../holdings';
import { PerformanceComponent } from '../PerformanceComponent';
import { Pill } from '../Pill';
import { useFund } from '../useFund';

type Props = {
  item: FciTenureItem;
  /** Default: the symbol of the fund's currency. */
  symbol?: string;
  onPress: () => void;
};

/** The card of a holding in a fund, or of an order under way. */
export function HoldingCard({ item, symbol, onPress }: Props) {
  const mask = useAmountMask();
  const { fund, isLoaded, symbol: own } = useFund(item.specie);
  const { investmentAmount = 0, totalAmount } = item;
  const isRescue = !isSettled(item) && investmentAmount < 0;
  return (
    <Touchable
      onPress={onPress}
      style={[GlobalStyles.card, styles.card]}
      testID={`HoldingCard.${item.specie}`}
    >
      <View style={styles.line}>
        <FciDidiComponent name={item.specie} size={28} />
        <Title text={item.fciName} style={styles.name} />
        {isSettled(item) ? (
          // Without the list of funds the performance is unknown, not negative.
          isLoaded ? (
            <PerformanceComponent performant={fund?.fundDetail.yearPerformant} />
          ) : (
            <BodyText text="-" />
          )
        ) : (
          <Pill
            text={getText('fci.inProcess')}
            color={Colors.brandBlue}
            background={`${Colors.dodgerBlue}33`}
          />
        )}
      </View>
      <Separator style={styles.separator} />
      <View style={styles.line}>
        <BodyText
          color={Colors.newGray}
          text={getText(isRescue ? 'fci.amountWithdrawn' : 'fci.investedAmount')}
          style={styles.label}
        />
        <Title
          bold
          size={FontSizes.fontBigMedium}
          text={mask(Formatter.currency(isSettled(item) ? totalAmount : investmentAmount, symbol ?? own))}
        />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, paddingVertical: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  /** A long name wraps before the pill moves to the next line. */
  name: { flexGrow: 1, flexBasis: 120 },
  label: { flexGrow: 1 },
  separator: { width: 'auto', alignSelf: 'stretch', marginVertical: 12 },
});
