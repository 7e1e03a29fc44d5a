import type { AccountLimits } from '../../src/services/SavingAccountService.types.ts';
import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import type { LimitType } from '../frame/Limits.ts';
import { fromCents } from '../frame/money.ts';
import { Refusal } from '../frame/Refusal.ts';

const accountOf = (call: Call) =>
  call.bank.ledger.find({ owner: call.customer.username, token: call.param('token') });

const isType = (type: unknown): type is LimitType =>
  type === 'TRANSFER' || type === 'EXTRACTION' || type === 'PMC';

/** The daily limits of an account, and what is left of them today. */
export const limits = area({
  routes: {
    'GET api/v1/account/:token/limit': (call): AccountLimits => {
      const { limitType } = call.query;
      if (!isType(limitType)) throw new Refusal(400, 'INVALID_LIMIT_TYPE');
      const { total, used, left } = call.bank.limits.of(accountOf(call), limitType);
      // For cash withdrawals, the app itself subtracts what was used.
      const available = limitType === 'EXTRACTION' ? total : left;
      return {
        operationLimit: fromCents(total),
        used: fromCents(used),
        available: fromCents(available),
      };
    },

    /** Whether the account can send transfers: a new one can't until other banks know it, a day later. */
    'GET api/v1/account/:token/transfer/enabled': (call) => accountOf(call).status !== 'DEACTIVE',
  },
});
