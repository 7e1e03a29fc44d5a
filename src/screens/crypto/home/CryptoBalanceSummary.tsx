import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, TextView } from '@/components';
import { getText } from '@/i18n/getText';
import type { FlowNotice } from '@/services/flowStatus/noticeOf';
import { useAmountMask } from '@/store/useAmountMask';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';
import { writeKnown } from '@/utils/writeKnown';

import { convertCurrencyTo } from '../convertCurrencyTo';
import { AvailableBalancePill } from './AvailableBalancePill';
import { CryptoOperationsWarning } from './CryptoOperationsWarning';
import { CryptoRatesList } from './CryptoRatesList';
import type { Coin } from './splitCoins';

type Props = {
  /** Balance of the account in pesos. */
  balance: number;
  /** `undefined` while unknown. Then only the warning shows. */
  held: readonly Coin[] | undefined;
  /** The smallest purchase in pesos; `undefined` while unknown. */
  minimum: number | undefined;
  warning: Partial<FlowNotice> | undefined;
};

const pesos = (amount: number) => Formatter.currency(amount, '');

/** The coins that the customer holds or, without any, the pesos to buy the first ones with. */
export function CryptoBalanceSummary({ balance, held, minimum, warning }: Props) {
  const mask = useAmountMask();
  const hasWarning = Boolean(warning?.title && warning.body);
  const worth = held?.reduce((sum, { amount, saleRate }) => sum + convertCurrencyTo(amount, saleRate), 0);
  return (
    <View style={styles.summary}>
      {hasWarning ? <CryptoOperationsWarning title={warning?.title} body={warning?.body} /> : null}
      {held?.length ? (
        <>
          {hasWarning ? null : (
            <BodyText
              color={Colors.white}
              text={getText('crypto.home.accountBalance', { amount: mask(pesos(balance)) })}
            />
          )}
          <View style={styles.coins}>
            <Heading
              accessibilityRole="header"
              color={Colors.white}
              text={getText('crypto.home.cryptoBalance')}
            />
            <CryptoRatesList rates={held} />
          </View>
          <View accessible style={styles.worth}>
            <BodyText color={Colors.white} text={getText('crypto.home.estimatedHolding')} />
            <TextView
              semiBold
              align="right"
              size={FontSizes.fontTitle}
              color={Colors.white}
              style={styles.total}
              text={`ARS ${mask(writeKnown(worth, ''))}`}
            />
          </View>
        </>
      ) : null}
      {held?.length === 0 && !hasWarning ? (
        <>
          <TextView
            bold
            align="center"
            color={Colors.white}
            // Keeps its line while the minimum loads, so that the coins below don't move.
            text={minimum === undefined ? ' ' : getText('crypto.home.buyFrom', { amount: pesos(minimum) })}
          />
          <AvailableBalancePill balance={balance} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: 16, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  coins: { gap: 12 },
  /** If the total doesn't fit next to its label, it moves below it and stays on the right. */
  worth: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  total: { flexGrow: 1 },
});
