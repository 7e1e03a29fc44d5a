import { lazyScreen } from '@/navigation/lazyScreen';

/**
 * Nothing in the app opens these routes any more, so nobody downloads their code. New code pays on
 * `PaymentCreditCardHowToPayScreen`, pauses the debit on the card's home and ends a request with `showNewDoneScreen`.
 */
export const olderScreens = {
  PaymentCreditCardScreen: lazyScreen(() => import('./PaymentCreditCardScreen')),
  PaymentCreditCardOtherScreen: lazyScreen(() => import('./PaymentCreditCardOtherScreen')),
  PaymentCreditCardFinalScreen: lazyScreen(() => import('./PaymentCreditCardFinalScreen')),
  CreditCardStopDebit: lazyScreen(() => import('./CreditCardStopDebit')),
  CardCreditInformationScreen: lazyScreen(() => import('./CardCreditInformationScreen')),
  CardDoneScreen: lazyScreen(() => import('./CardDoneScreen')),
};
