import { HalfLost } from '@/screens/creditCard/payment/cardPayer';
import { statementPayer } from '@/screens/creditCard/payment/statementPayer';
import { loanConstitution } from '@/screens/loans/confirm/loanConstitution';
import { paymentSender } from '@/screens/loans/payment/paymentSender';
import { refinancingConstitution } from '@/screens/loans/refinancing/refinancingConstitution';
import { loadCardDebts, ownCreditCards } from '@/services/creditCards/ownCreditCards';
import { LoanService } from '@/services/LoanService';
import { loanProofs } from '@/services/loanProofs';
import { lookOnce } from '@/services/lookFor';
import { RefinancingService } from '@/services/RefinancingService';
import { AppActions } from '@/store/appSlice';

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
    async prepare() {
      const [card] = await ownCreditCards({ isAnew: true });
      if (!card) throw new Error('The customer has no card');
      return { card };
    },
    async open(me, draft) {
      const accounts = [...me.accounts];
      AppActions.setAccounts({ accounts });
      AppActions.setCreditCards({ creditCards: [draft.card] });
      const [card = draft.card] = (await lookOnce(loadCardDebts)) ?? [];
      draft.card = card; // like the app, remembers the last card that loaded
      return confirmation(me, {
        send: statementPayer(card),
        orderOf: () => ({
          card,
          accounts,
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
      });
    },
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
