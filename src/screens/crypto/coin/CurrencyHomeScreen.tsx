import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, LinkText, RetryLink, SecondLine } from '@/components';
import { getText } from '@/i18n/getText';
import { CryptoService } from '@/services/CryptoService';
import { Colors } from '@/theme/Colors';
import { END_ROOM } from '@/theme/endRoom';
import { noop } from '@/utils/noop';
import { useAnswer } from '@/utils/useAnswer';
import { useHasLostOrder } from '@/utils/useHasLostOrder';
import { useUnlessLate } from '@/utils/useUnlessLate';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { PoweredByPartner } from '../PoweredByPartner';
import { tellServiceFailure } from '../tellServiceFailure';
import { useHolding } from '../useHolding';
import { ChartPeriodSelector } from './ChartPeriodSelector';
import { CoinBalanceHeader } from './CoinBalanceHeader';
import { CryptoChartError } from './CryptoChartError';
import { CryptoChartSkeleton } from './CryptoChartSkeleton';
import { CryptoLastMovementsCard } from './CryptoLastMovementsCard';
import { CryptoLastMovementsList } from './CryptoLastMovementsList';
import { CryptoLimitsSheet } from './CryptoLimitsSheet';
import { CryptoPriceChart } from './CryptoPriceChart';
import { chartPeriods } from './chartPeriods';

/** The page of a coin: what the customer holds of it, its price now and over time, and the buttons to trade it. */
export function CurrencyHomeScreen({ route }: CryptoScreenProps<'CurrencyHomeScreen'>) {
  const { symbol } = route.params;
  const [chip, setChip] = useState<keyof typeof chartPeriods>('24 Horas');
  const [showsLimits, setShowsLimits] = useState(false);
  const period = chartPeriods[chip];
  const onFailure = (error: unknown) => tellServiceFailure(error, noop); // no message: the page has a link to retry

  const quote = useAnswer({ about: symbol, ask: () => CryptoService.getRateBy(symbol), onFailure });
  const held = useUnlessLate(useHolding(symbol), quote.loading);
  const movements = useUnlessLate(
    useAnswer({
      about: symbol,
      isOptional: true,
      ask: () => CryptoService.getMovementsCrypto(symbol),
      onFailure,
    }),
    quote.loading,
  );
  const chart = useAnswer({
    about: period,
    ask: () => CryptoService.getCryptoChart({ criptomoneda: symbol, period }),
    onFailure,
  });
  const listed = useHasLostOrder() ? undefined : route.params.amount;
  const missing = [quote, held].filter(({ hasFailed }) => hasFailed);
  const retry = () => [...missing, chart].map(({ hasFailed, askAgain }) => hasFailed && askAgain());

  return (
    <ContainerParent
      backgroundColor={Colors.dodgerBlue}
      loading={quote.loading || held.loading || movements.loading}
      withPaddingBottom={false}
      testID="CurrencyHomeScreen"
    >
      <ScrollView contentContainerStyle={styles.page}>
        <CoinBalanceHeader coin={{ ...route.params, amount: held.answer ?? listed }} quote={quote.answer} />
        <View style={styles.paper}>
          {missing.length > 0 ? <RetryLink onPress={retry} /> : null}
          {chart.loading ? <CryptoChartSkeleton /> : null}
          {!chart.loading && chart.answer?.length ? (
            <CryptoPriceChart key={period} points={chart.answer} testID="HistoricalChartID" />
          ) : null}
          {chart.loading || chart.answer?.length ? null : <CryptoChartError />}
          <ChartPeriodSelector selected={chip} onSelect={setChip} />
          <CryptoLastMovementsCard>
            {movements.hasFailed ? (
              <RetryLink onPress={movements.askAgain} style={styles.retry} />
            ) : (
              <CryptoLastMovementsList movements={movements.answer ?? []} symbol={symbol} />
            )}
          </CryptoLastMovementsCard>
          <SecondLine text={getText('crypto.coin.disclaimer')} />
          <LinkText
            align="center"
            text={getText('crypto.limitsModal.title')}
            onPress={() => setShowsLimits(true)}
            style={styles.limits}
            testID="CurrencyHomeScreen.buttonLimits"
          />
          <PoweredByPartner />
        </View>
      </ScrollView>
      <CryptoLimitsSheet visible={showsLimits} onClose={() => setShowsLimits(false)} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  paper: {
    flexGrow: 1,
    gap: 16,
    paddingTop: 24,
    paddingBottom: END_ROOM,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.white,
  },
  retry: { paddingVertical: 12 },
  limits: { paddingVertical: 12 },
});
