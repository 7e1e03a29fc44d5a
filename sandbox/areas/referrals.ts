import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';

/** A code that a customer gave to a friend who is opening an account. */
export const referrals = area({
  base: 'onboarding',
  routes: {
    'GET api/v1/validate/referral-code': ({ bank, query }) => {
      const code = query.code?.toUpperCase();
      const friend = bank.customers.find(({ referralCode }) => referralCode === code);
      if (!friend) throw new Refusal(404, 'CODE_NOT_FOUND');
      return {
        successText: '¡Código agregado!',
        benefitText: `<p>Te invitó <b>${friend.firstName}</b>. Cuando abras tu cuenta, cada uno recibe <b>$&nbsp;5.000</b>.</p>`,
      };
    },
  },
});
