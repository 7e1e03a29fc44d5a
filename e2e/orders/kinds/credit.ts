import { cardPayer, HalfLost } from '@/screens/creditCard/payment/cardPayer';
import { loanConstitution } from '@/screens/loans/confirm/loanConstitution';
import { paymentSender } from '@/screens/loans/payment/paymentSender';
import { refinancingConstitution } from '@/screens/loans/refinancing/refinancingConstitution';
import { CreditCardsService } from '@/services/CreditCardsService';
import { LoanService } from '@/services/LoanService';
import { loanProofs } from '@/services/loanProofs';
import { RefinancingService } from '@/services/RefinancingService';
import SessionStore from '@/store/SessionStore';

import { confirmation, finished, kind } from './confirmation';
import type { Me } from './Kind';

const AMOUNTS = { USD: 20, ARS: 5000 };

/** Types the codes from e-mail and text message, which the bank accepts only once. */
function proofs({ prove }: Me) {
  let isProved = false;
  return async () => {
    if (!isProved) {
      await loanProofs.keepEmail(prove('EMAIL'));
      await loanProofs.keepSms(prove('SMS'));
    }
    isProved = true;
    return () => {
      isProved = false;
    };
  };
}

export const credit = {
  'card payment': kind({
    path: /\/credit-cards\/[\w-]+\/payments$/,
    withSecondFactor: false,
    parts: Object.keys(AMOUNTS),
    partOf: ({ amount }) => amount.currency,
    async prepare({ accounts }) {
      const { docId } = SessionStore.user.taxInfo;
      const [card] = await CreditCardsService.getCreditCards(docId, accounts[0].account);
      if (!card) throw new Error('The customer has no card');
      return { accounts, card };
    },
    open: (me, draft) =>
      confirmation(me, {
        send: cardPayer(),
        orderOf: () => ({
          ...draft,
          debits: (['USD', 'ARS'] as const)
            .filter((currency) => me.parts.includes(currency))
            .map((currency) => ({ currency, amount: AMOUNTS[currency] })),
        }),
        resultOf: (failed, part) => (failed.some((currency) => currency === part) ? 'not made' : 'done'),
        failureOf(error, part) {
          if (!(error instanceof HalfLost)) return 'not made';
          const dollars = ({ paid: 'done', refused: 'not made', lost: 'lost' } as const)[error.dollars];
          if (part === 'USD') return dollars;
          return dollars === 'lost' ? 'not made' : 'lost'; // the pesos are paid after the dollars
        },
      }),
  }),

  'loan payment': kind({
    customer: 'prestamo',
    path: /\/loan\/pay$/,
    async prepare({ accounts: [account] }) {
      const { activeLoans } = await LoanService.getLoans(account);
      const [active] = activeLoans;
      if (!active) throw new Error('The customer has no loan');
      return { account, active };
    },
    async open(me, { account, active }) {
      const loan = await LoanService.getLoansDetail(active);
      const send = paymentSender({ account, loan, amount: 3000 });
      return confirmation(me, { send, orderOf: (secondFactor) => secondFactor });
    },
  }),

  loan: kind({
    path: /\/api\/v1\/loan$/,
    async prepare({ accounts: [account] }) {
      const [bound] = await LoanService.getLoansBounds(account);
      const [destination] = await LoanService.getAvailableDestinations();
      if (!bound || !destination) throw new Error('The customer is offered no loan');
      return { account, bound, destination, amount: 50_000 };
    },
    open: (me, draft) => finished(loanConstitution(undefined as never, draft as never), proofs(me)),
  }),

  refinancing: kind({
    customer: 'refinancia',
    path: /\/refinancing$/,
    isOnce: true,
    prepare: RefinancingService.getOffer,
    open: (me, offer) =>
      finished(refinancingConstitution(undefined as never, me.accounts[0], offer), proofs(me)),
  }),
};
