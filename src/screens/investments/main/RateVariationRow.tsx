import { StyleSheet, View } from 'react-native';

import { LinkText, TextView, Zivu } from '@/components';
import { spokenSign } from '@/components/texts/spokenSign';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import type { MepPriceVariations } from '../trade/useGetSaleAndPurchasePrice';

type Props = {
  variations: MepPriceVariations | undefined;
  /** Loads the prices again. Set while they are missing. */
  retry: (() => void) | undefined;
  hasOperated: boolean;
};

const write = ({ variationPrice, variationArs }: MepPriceVariations) =>
  `${Formatter.currency(Math.abs(variationArs), '$')} (${Formatter.currency(variationPrice, '')}%)`;

/** Today's price change of the bond behind the dollars. A retry takes its place, so that nothing moves when it comes. */
export const RateVariationRow = ({ variations, retry, hasOperated }: Props) => {
  return (
    <View accessible={!retry} style={[styles.row, { marginBottom: hasOperated ? 8 : 16 }]}>
      <TextView
        size={FontSizes.fontMin}
        color={Colors.white}
        style={styles.title}
        text={getText('dolarMep.rateVariationTitle')}
      />
      {variations ? (
        <Zivu
          name={variations.variationPrice < 0 ? 'arrow-down' : 'arrow-up'}
          size={16}
          color={Colors.white}
        />
      ) : null}
      {retry ? (
        <LinkText
          size={FontSizes.fontMin}
          color={Colors.white}
          text={getText('retry')}
          onPress={retry}
          style={styles.retry}
        />
      ) : (
        <TextView
          {...(variations && variations.variationPrice < 0 && spokenSign(`-${write(variations)}`))}
          semiBold
          size={FontSizes.fontMin}
          color={Colors.white}
          text={variations ? write(variations) : '-'}
          testID="RateVariationRow.value"
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 36,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: Colors.whiteTransparent,
  },
  title: { flex: 1 },
  retry: { paddingVertical: 8 },
});
