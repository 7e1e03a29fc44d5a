import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { SecondLine, Skeleton, Title, Touchable, Zivu } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { investmentScreen } from '@/navigation/investments/investmentScreen';
import { Analytics } from '@/services/Analytics';
import { needMepAccount } from '@/services/investments/needMepAccount';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import { QuotationCard } from './QuotationCard';
import { useQuotations } from './useQuotations';

/** Sizes the two cards: side by side, or one below the other if their text would wrap otherwise. */
function cardSize({ width, fontScale }: { width: number; fontScale: number }) {
  const row = width - 32;
  const half = (row - 8) / 2;
  const words = 118 * fontScale;
  const roomy = Math.max(words + 24, width * 0.4);
  return {
    width: words + 16 > half ? row : Math.min(half, roomy),
    height: 18 + 52 * fontScale,
    narrow: words + 24 > half,
  };
}

/** The prices of dollars bought or sold through bonds. Pressing one opens the investments. */
export function QuotationsWidget() {
  const navigation = useNavigation();
  const investorProfile = useStore((state) => state.app.investorProfile);
  const { prices, loading, refreshQuotations } = useQuotations();
  const { width, height, narrow } = cardSize(useWindowDimensions());

  async function open() {
    Analytics.track(Events.MEP.CLICK_BANNER_COTI_HOME);
    const wanted = (await needMepAccount()) ? 'DolarMepMainScreen' : 'InvestmentSelectorScreen';
    if (navigation.isFocused())
      navigation.navigate('DolarMepStack', investmentScreen(investorProfile, wanted));
  }
  const card = { width, minHeight: height, narrow, onPress: open };

  return (
    <View style={styles.widget}>
      <View style={styles.head}>
        <Title accessibilityRole="header" text={getText('quotations.title')} />
        <SecondLine semiBold color={Colors.greenGoal2} text={getText('quotations.news')} />
        <Touchable
          hitSlop={8}
          onPress={refreshQuotations}
          style={styles.refresh}
          testID="QuotationsWidget.refresh"
        >
          <SecondLine medium color={Colors.mineShaft} text={getText('quotations.refresh')} />
          <Zivu name="reload" size={16} color={Colors.mineShaft} />
        </Touchable>
      </View>
      <View style={[styles.cards, { minHeight: height }]}>
        {loading ? (
          <>
            <Skeleton width={width} height={height} radius={8} />
            <Skeleton width={width} height={height} radius={8} />
          </>
        ) : prices ? (
          <>
            <QuotationCard title={getText('quotations.dolarMepBuy')} price={prices.purchase} {...card} />
            <QuotationCard title={getText('quotations.dolarMepSell')} price={prices.sale} {...card} />
          </>
        ) : (
          <View style={styles.failure}>
            <SecondLine text={getText('quotations.error.body')} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { gap: 8, paddingHorizontal: 16, paddingTop: 8 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  refresh: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 28,
    marginLeft: 'auto',
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: Colors.inputBackgroundGray,
  },
  cards: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'stretch', gap: 8 },
  failure: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: Colors.inputBackgroundGray,
  },
});
