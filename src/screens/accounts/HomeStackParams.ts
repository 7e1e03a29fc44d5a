import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { CompositeNavigationProp, NavigatorScreenParams, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootStackParams } from '@/navigation/RootStackParams';
import type { CreditCardTabStackParams } from '@/screens/creditCard/tab/CreditCardTabStackParams';
import type { SavingAccount } from '@/services/SavingAccountService.types';

/** The tabs of the home. The last two belong to other features. */
export type HomeStackParams = {
  Account: NavigatorScreenParams<AccountStackParams> | undefined;
  Transfer: object | undefined;
  CreditCard: NavigatorScreenParams<CreditCardTabStackParams> | undefined;
};

export type AccountStackParams = {
  Account: undefined;
  MovementsFilterScreen: {
    account: SavingAccount;
    /** The first page of movements to load. */
    initialPageNumber?: number;
    /** Set by the screen itself, for the filter button of its header. */
    onPressFilter?: () => void;
  };
};

/** The navigation of the account screens, which can open every other screen of the app. */
export type AccountNavigation<Name extends keyof AccountStackParams = 'Account'> = CompositeNavigationProp<
  NativeStackNavigationProp<AccountStackParams, Name>,
  CompositeNavigationProp<
    BottomTabNavigationProp<HomeStackParams, 'Account'>,
    NativeStackNavigationProp<RootStackParams>
  >
>;

export type AccountScreenProps<Name extends keyof AccountStackParams> = {
  navigation: AccountNavigation<Name>;
  route: RouteProp<AccountStackParams, Name>;
};
