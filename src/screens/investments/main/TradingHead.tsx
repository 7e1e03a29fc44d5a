import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { getText } from '@/i18n/getText';
import type { MepSettings } from '@/services/DollarMepService.types';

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
  /** `undefined` while unknown. */
  limits: MepSettings | undefined;
  userCanOperate: boolean;
  /** Whether the customer has traded within the last year. If not, they see help for beginners. */
  hasOperated: boolean;
  flow48Enabled: boolean;
  show: (sheet: TradingSheet) => void;
};

/** The top of the trading screen: the balance, the current prices and the buttons to trade. */
export function TradingHead({ prices, limits, userCanOperate, hasOperated, flow48Enabled, show }: Props) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepMainScreen'>>();
  const [currency, setCurrency] = useState<'ARS' | 'USD'>('ARS');
  const { purchasePrice, purchase48Price, salePrice, variations } = prices;
  const isLimitKnown = limits && Number.isFinite(limits.availableArsAmount + limits.maximumArsAmount);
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
      <RateVariationRow
        variations={variations}
        retry={prices.isMissing ? prices.getSaleAndPurchasePrice : undefined}
        hasOperated={hasOperated}
      />
      {hasOperated ? (
        <HelpLink
          text={getText('dolarMep.variationFaqs.question')}
          onPress={() => navigation.navigate('VariationFaqsScreen')}
          testID="VariationFaqsLink"
        />
      ) : null}
      {isLimitKnown && limits.userNseD1 ? <MonthlyLimitLine settings={limits} /> : null}
    </View>
  );
}
