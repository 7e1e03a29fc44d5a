import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';

/** What the home opens behind its third tab. */
export type CreditCardTabStackParams = {
  CardsMainScreen:
    | (Titled & {
        /** The customer comes from a mail about the activation of a card. */
        isRedirectFromDeeplink?: boolean;
      })
    | undefined;
};

export type CardsMainScreenProps = StackScreenProps<CreditCardTabStackParams, 'CardsMainScreen'>;
