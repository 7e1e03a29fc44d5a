import { getText } from '@/i18n/getText';
import { createStack } from '@/navigation/createStack';
import { blueScreen } from '@/navigation/HeaderOptions';
import { titledScreen } from '@/navigation/titledScreen';

import type { CryptoStackParams } from './CryptoStackParams';
import { CryptoLastMovementsScreen } from './coin/CryptoLastMovementsScreen';
import { CurrencyHomeScreen } from './coin/CurrencyHomeScreen';
import { CryptoExchangeConfirmScreen } from './confirm/CryptoExchangeConfirmScreen';
import { CryptoExchangeDoneScreen } from './done/CryptoExchangeDoneScreen';
import { CryptoMainScreen } from './home/CryptoMainScreen';
import { CryptoVideoTutorialsScreen } from './learning/CryptoVideoTutorialsScreen';
import { LearningCryptoScreen } from './learning/LearningCryptoScreen';
import { CryptoTermsAndCondDetailScreen } from './terms/CryptoTermsAndCondDetailScreen';
import { CryptoTermsAndCondMainScreen } from './terms/CryptoTermsAndCondMainScreen';
import { CryptoBuyScreen } from './trade/CryptoBuyScreen';
import { CryptoSellScreen } from './trade/CryptoSellScreen';

const Stack = createStack<CryptoStackParams>();

/** All screens about crypto coins: holdings, prices, trades for pesos, and lessons. */
export default function CryptoStack() {
  const terms = getText('crypto.terms.header');
  return (
    <Stack.Navigator screenOptions={blueScreen}>
      <Stack.Screen {...titledScreen({ CryptoMainScreen }, getText('crypto.header'))} />
      <Stack.Screen {...titledScreen({ CryptoTermsAndCondMainScreen }, terms)} />
      <Stack.Screen {...titledScreen({ CryptoTermsAndCondDetailScreen }, terms)} />
      <Stack.Screen name="CurrencyHomeScreen" component={CurrencyHomeScreen} />
      <Stack.Screen name="CryptoBuyScreen" component={CryptoBuyScreen} />
      <Stack.Screen name="CryptoVideoTutorialsScreen" component={CryptoVideoTutorialsScreen} />
      <Stack.Screen name="CryptoSellScreen" component={CryptoSellScreen} />
      <Stack.Screen {...titledScreen({ CryptoExchangeConfirmScreen }, getText('confirm'))} />
      <Stack.Screen
        name="CryptoExchangeDoneScreen"
        component={CryptoExchangeDoneScreen}
        options={{ headerShown: false }}
      />
      <Stack.Screen name="CryptoLastMovementsScreen" component={CryptoLastMovementsScreen} />
      <Stack.Screen
        name="LearningCryptoScreen"
        component={LearningCryptoScreen}
        options={{ animation: 'fade' }}
      />
    </Stack.Navigator>
  );
}
