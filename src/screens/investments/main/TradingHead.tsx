import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryLink } from '@/components';
import { getText } from '@/i18n/getText';
import type { MepSettings } from '@/services/DollarMepService.types';
import { Colors } from '@/theme/Colors';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import type { useGetSaleAndPurchasePrice } from '../trade/useGetSaleAndPurchasePrice';
import { AvailableOnAccount } from './AvailableOnAccount';
import { BuyAndSellActions } from './BuyAndSellActions';
import { HelpLink } from './HelpLink';
import { MonthlyLimitLine } from './MonthlyLimitLine';
import { RateVariationRow } from './RateVariationRow';

export type TradingSheet = 'term' | 'time' | 'saleInfo' | 'flow48';

type Props = {
  prices: ReturnType<typeof useGetSaleAndPurchasePrice>;
  settings: MepSettings;
  userCanOperate: boolean;
  /** Whether the customer has traded within the last year. If not, they see help for beginners. */
  hasOperated: boolean;
  flow48Enabled: boolean;
  show: (sheet: TradingSheet) => void;
};

/** The top of the trading screen: the balance, the current prices and the buttons to trade. */
export function TradingHead({ prices, settings, userCanOperate, hasOperated, flow48Enabled, show }: Props) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepMainScreen'>>();
  const [currency, setCurrency] = useState<'ARS' | 'USD'>('ARS');
  const { purchasePrice, purchase48Price, salePrice, variations } = prices;
  const isLimitKnown = Number.isFinite(settings.availableArsAmount + settings.maximumArsAmount);
  return (
    <View>
      <AvailableOnAccount currency={currency} />
      <BuyAndSellActions
        purchasePrice={purchasePrice}
        purchase48Price={purchase48Price}
        salePrice={salePrice}
        userCanBuyAndSell={userCanOperate}
        flow48Enabled={flow48Enabled}
        accountSelected={setCurrency}
        showTermSelectorModal={() => show('term')}
        showSaleDisclaimerModal={() => show('saleInfo')}
        showFlowDisabledModal={() => show('flow48')}
      />
      {hasOperated ? null : (
        <HelpLink
          text={getText('dolarMep.accreditationTimeModal.title')}
          onPress={() => show('time')}
          testID="AccreditationTimeLink"
        />
      )}
      <RateVariationRow variations={variations} hasOperated={hasOperated} />
      {prices.isMissing ? <RetryLink onPress={prices.getSaleAndPurchasePrice} style={styles.retry} /> : null}
      {hasOperated ? (
        <HelpLink
          text={getText('dolarMep.variationFaqs.question')}
          onPress={() => navigation.navigate('VariationFaqsScreen')}
          testID="VariationFaqsLink"
        />
      ) : null}
      {settings.userNseD1 && isLimitKnown ? <MonthlyLimitLine settings={settings} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ retry: { paddingVertical: 8, color: Colors.white } });
