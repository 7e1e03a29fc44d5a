import { accounts } from './es/accounts';
import { creditCard } from './es/creditCard';
import { crypto } from './es/crypto';
import { debitCard } from './es/debitCard';
import { documentation } from './es/documentation';
import { fixedTerms } from './es/fixedTerms';
import { funds } from './es/funds';
import { investments } from './es/investments';
import { loans } from './es/loans';
import { maps } from './es/maps';
import { onboarding } from './es/onboarding';
import { payments } from './es/payments';
import { profile } from './es/profile';
import { promotions } from './es/promotions';
import { security } from './es/security';
import { transfers } from './es/transfers';
import { wallet } from './es/wallet';

/** The texts of all features, loaded together with the first feature. */
export const laterTexts = {
  ...accounts,
  ...transfers,
  ...payments,
  ...creditCard,
  ...debitCard,
  ...onboarding,
  ...documentation,
  ...fixedTerms,
  ...funds,
  ...investments,
  ...crypto,
  ...loans,
  ...maps,
  ...wallet,
  ...profile,
  ...promotions,
  ...security,
} as const;
