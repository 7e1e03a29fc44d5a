import type { NativeStackNavigationOptions, NativeStackScreenProps } from '@react-navigation/native-stack';

import { AppPicture, Touchable, Zivu } from '@/components';
import { FlowStatusContextProvider } from '@/components/modals/FlowStatusContextProvider';
import { getText } from '@/i18n/getText';
import { ConfirmScreen } from '@/navigation/confirm/ConfirmScreen';
import { createStack } from '@/navigation/createStack';
import { CustomDoneScreen } from '@/navigation/done/CustomDoneScreen';
import { CustomErrorScreen } from '@/navigation/error/CustomErrorScreen';
import { BackButton, BlueHeader, blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';
import { withHelp } from '@/navigation/withHelp';
import { Colors } from '@/theme/Colors';

import type { DolarMepStackParams } from './DolarMepStackParams';
import { Receipts } from './documents/Receipts';
import { Summary } from './documents/Summary';
import { DollarMepDoneScreen } from './done/DollarMepDoneScreen';
import { DolarMepFaqsScreen } from './help/DolarMepFaqsScreen';
import { VariationFaqsScreen } from './help/VariationFaqsScreen';
import { WithdrawFaqsScreen } from './help/WithdrawFaqsScreen';
import { InvestmentSelectorScreen } from './hub/InvestmentSelectorScreen';
import { DolarMepMainScreen } from './main/DolarMepMainScreen';
import { MainScreenMenu } from './main/MainScreenMenu';
import { CreateInvestmentsAccount } from './opening/CreateInvestmentsAccount';
import { InvestorProfileIntroScreen } from './profile/InvestorProfileIntroScreen';
import { InvestorProfileOptionsScreen } from './profile/InvestorProfileOptionsScreen';
import { InvestorProfileProcessingScreen } from './profile/InvestorProfileProcessingScreen';
import { InvestorProfileResultsScreen } from './profile/InvestorProfileResultsScreen';
import { InvestorProfileTestScreen } from './profile/InvestorProfileTestScreen';
import { DolarMepBuyScreen } from './trade/DolarMepBuyScreen';
import { DolarMepSellScreen } from './trade/DolarMepSellScreen';

const Stack = createStack<DolarMepStackParams>();

type Screen<Name extends keyof DolarMepStackParams> = NativeStackScreenProps<DolarMepStackParams, Name>;

const noHeader: NativeStackNavigationOptions = { headerShown: false };

const button = { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' } as const;

const hubHeader = (screen: Screen<'InvestmentSelectorScreen'>): NativeStackNavigationOptions => ({
  ...blueScreen(screen),
  headerRight: () => (
    <Touchable
      accessibilityLabel={getText('investments.moreOptions')}
      onPress={() => screen.navigation.navigate('InvestorProfileOptionsScreen')}
      style={button}
      testID="InvestmentSelectorScreen.options"
    >
      <Zivu name="dots-vertical" size={24} stroke={Colors.white} />
    </Touchable>
  ),
});

const purchase = withHelp(DolarMepBuyScreen);
const sale = withHelp(DolarMepSellScreen);
const tradingHeader = (screen: Screen<'DolarMepMainScreen'>): NativeStackNavigationOptions => ({
  ...blueScreen(screen),
  headerRight: () => <MainScreenMenu />,
});

const receiptsHeader = (screen: Screen<'Receipts'>): NativeStackNavigationOptions => ({
  ...blueScreen(screen),
  headerRight: () => (
    <Touchable
      accessibilityLabel={getText('filters.filter')}
      onPress={() => screen.route.params?.onPressFilter?.()}
      style={button}
      testID="Receipts.filter"
    >
      <AppPicture name="filter" size={24} tintColor={Colors.white} />
    </Touchable>
  ),
});

const resultsHeader = (screen: Screen<'InvestorProfileResultsScreen'>): NativeStackNavigationOptions => ({
  ...BlueHeader(screen.route),
  ...BackButton(screen.navigation, Colors.mineShaft),
  headerStyle: { backgroundColor: Colors.white },
  headerShadowVisible: false,
});

/** Everything about investments but the funds: the hub, dollars bought and sold, the investor's profile. */
export default function DolarMepStack() {
  const buy = getText('dolarMep.buyMep');
  const test = getText('dolarMep.investorProfile.test');
  return (
    <FlowStatusContextProvider>
      <Stack.Navigator screenOptions={blueScreen}>
        <Stack.Screen
          name="InvestmentSelectorScreen"
          component={InvestmentSelectorScreen}
          options={hubHeader}
          initialParams={{ title: getText('investments.myInvestments') }}
        />
        <Stack.Screen {...titledScreen({ CreateInvestmentsAccount }, getText('investmentAccount.header'))} />
        <Stack.Screen
          name="DolarMepMainScreen"
          component={DolarMepMainScreen}
          options={tradingHeader}
          initialParams={{ title: ` ${getText('dolarMep.dollarMep')}` }}
        />
        <Stack.Screen
          name="DolarMepSellScreen"
          component={sale}
          initialParams={{ title: getText('dolarMep.sellMep') }}
        />
        <Stack.Screen name="DolarMepBuyScreen" component={purchase} initialParams={{ title: buy }} />
        <Stack.Screen
          name="Receipts"
          component={Receipts}
          options={receiptsHeader}
          initialParams={{ title: getText('dolarMep.itemMenu2') }}
        />
        <Stack.Screen {...titledScreen({ Summary }, getText('dolarMep.summaries.title'))} />
        <Stack.Screen name="DollarMepDoneScreen" component={DollarMepDoneScreen} options={noHeader} />
        <Stack.Screen name="CustomDoneScreen" component={CustomDoneScreen} options={noHeader} />
        <Stack.Screen name="CustomErrorScreen" component={CustomErrorScreen} options={noHeader} />
        <Stack.Screen {...titledScreen({ ConfirmScreen }, getText('confirm'))} />
        <Stack.Screen {...titledScreen({ DolarMepFaqsScreen }, buy)} />
        <Stack.Screen {...titledScreen({ VariationFaqsScreen }, getText('dolarMep.variationFaqs.al30'))} />
        <Stack.Screen
          {...titledScreen({ WithdrawFaqsScreen }, getText('dolarMep.withdrawFaqs.dolarWithdraw'))}
        />
        <Stack.Screen {...titledScreen({ InvestorProfileIntroScreen }, getText('dolarMep.investments'))} />
        <Stack.Screen {...titledScreen({ InvestorProfileTestScreen }, test)} />
        <Stack.Screen {...titledScreen({ InvestorProfileProcessingScreen }, test)} />
        <Stack.Screen
          name="InvestorProfileResultsScreen"
          component={InvestorProfileResultsScreen}
          options={resultsHeader}
          initialParams={{
            title: getText('dolarMep.investorProfile.investorProfile'),
            headerTitleColor: Colors.mineShaft,
          }}
        />
        <Stack.Screen
          {...titledScreen({ InvestorProfileOptionsScreen }, getText('investments.moreOptions'))}
        />
      </Stack.Navigator>
    </FlowStatusContextProvider>
  );
}
