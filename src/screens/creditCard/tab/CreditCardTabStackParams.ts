import type { StackScreenProps, Titled } from '@/navigation/StackScreen.types';

/** The screens of the home's cards tab. */
export type CreditCardTabStackParams = {
  CardsMainScreen:
    | (Titled & {
        /** Whether a deep link opened the screen. Only used for analytics. */
        isRedirectFromDeeplink?: boolean;
      })
    | undefined;
};

export type CardsMainScreenProps = StackScreenProps<CreditCardTabStackParams, 'CardsMainScreen'>;
