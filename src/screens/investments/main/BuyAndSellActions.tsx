import { useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { QuoteActionButton } from '@/components/accounts/QuoteActionButton';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { BuySellSelector, type TradeAction } from './BuySellSelector';

type Props = {
  purchasePrice: number;
  purchase48Price: number;
  salePrice: number;
  userCanBuyAndSell: boolean;
  /** Whether purchases that are settled in a day are available. */
  flow48Enabled: boolean;
  showTermSelectorModal: () => void;
  showSaleDisclaimerModal: () => void;
  showFlowDisabledModal: () => void;
  accountSelected: (currency: 'ARS' | 'USD') => void;
};

const { CLICK_COMPRAR_MEP, CLICK_COMPRAR_MEP_48, CLIC_VENDER_MEP, INTENTION_SELL_MEP } = Events.MEP;

const write = (price: number) => (price ? Formatter.currency(price, '') : '-');

/** The current prices, each above the button that trades at it. */
export function BuyAndSellActions({
  purchasePrice,
  purchase48Price,
  salePrice,
  userCanBuyAndSell,
  flow48Enabled,
  showTermSelectorModal,
  showSaleDisclaimerModal,
  showFlowDisabledModal,
  accountSelected,
}: Props) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepMainScreen'>>();
  const { checkFlowStatusAndExecute } = use(FlowStatusContext);
  const [action, setAction] = useState<TradeAction>('purchase');
  const isSale = action === 'sale';
  const hasNoPrice = purchasePrice === 0 || salePrice === 0;

  /** Leads customers who may not trade to the page that says why. */
  const ifAllowed = (trade: () => void) => () =>
    userCanBuyAndSell ? trade() : navigation.navigate('InvestmentSelectorScreen', { title: '' });

  const buy = (event: typeof CLICK_COMPRAR_MEP) =>
    ifAllowed(() => {
      Analytics.track(event);
      void checkFlowStatusAndExecute(FlowTypes.DOLAR_MEP_BUY, showTermSelectorModal);
    });
  const sell = ifAllowed(() => {
    Analytics.track(CLIC_VENDER_MEP);
    void checkFlowStatusAndExecute(FlowTypes.DOLAR_MEP_SALE, () => {
      Analytics.track(INTENTION_SELL_MEP);
      navigation.navigate('DolarMepSellScreen', { sellPrice: salePrice });
    });
  });

  return (
    <View style={styles.box}>
      <BuySellSelector action={action} setAction={setAction} accountSelected={accountSelected} />
      <View style={styles.quotes}>
        <View style={styles.quote}>
          <QuoteTitle text={getText('dolarMep.immediateFull')} />
          <QuoteActionButton
            price={write(isSale ? salePrice : purchasePrice)}
            action={getText('dolarMep.operate')}
            disabled={hasNoPrice}
            onPress={isSale ? sell : buy(CLICK_COMPRAR_MEP)}
            testID={isSale ? 'sellButton' : 'buyButton'}
          />
        </View>
        <View style={styles.line} />
        {isSale || !flow48Enabled ? (
          <View style={[styles.quote, styles.dimmed]}>
            <QuoteTitle text={getText('dolarMep.twentyFour')} />
            <QuoteActionButton
              price={write(isSale ? salePrice : purchase48Price)}
              action={getText('dolarMep.operate')}
              disabled={!userCanBuyAndSell || hasNoPrice}
              onPress={isSale ? showSaleDisclaimerModal : showFlowDisabledModal}
              testID="dimmedButton"
            />
          </View>
        ) : (
          <View style={styles.quote}>
            <QuoteTitle text={getText('dolarMep.twentyFour')} />
            <QuoteActionButton
              price={write(purchase48Price)}
              action={getText('dolarMep.operate')}
              disabled={salePrice === 0 || purchase48Price === 0}
              onPress={buy(CLICK_COMPRAR_MEP_48)}
              testID="buyButton2"
            />
          </View>
        )}
      </View>
    </View>
  );
}

const QuoteTitle = ({ text }: { text: string }) => (
  <TextView align="center" size={FontSizes.fontMin} color={Colors.white} text={text} />
);

const styles = StyleSheet.create({
  box: { margin: 16, padding: 8, borderRadius: 16, backgroundColor: 'rgba(7, 18, 61, 0.2)' },
  quotes: { flexDirection: 'row', paddingTop: 16, paddingBottom: 8 },
  quote: { flex: 1 },
  dimmed: { opacity: 0.6 },
  line: { width: 1, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
});
