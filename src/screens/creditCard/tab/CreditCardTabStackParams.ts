import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootStackParams } from '@/navigation/RootStackParams';

import type { Titled } from '../RequestCreditCardStackParams';

/** What the home opens behind its third tab. */
export type CreditCardTabStackParams = {
  CardsMainScreen:
    | (Titled & {
        /** The customer comes from a mail about the activation of a card. */
        isRedirectFromDeeplink?: boolean;
      })
    | undefined;
};

export type CardsMainScreenProps = {
  navigation: CompositeNavigationProp<
    NativeStackNavigationProp<CreditCardTabStackParams, 'CardsMainScreen'>,
    NativeStackNavigationProp<RootStackParams>
  >;
  route: RouteProp<CreditCardTabStackParams, 'CardsMainScreen'>;
};
