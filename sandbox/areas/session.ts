import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import { isPassword } from '../frame/Customer.ts';
import { Refusal } from '../frame/Refusal.ts';

const TRIES = 3;

type Login = { username: string; password: string; code: string };

/** Login with a password, and its end. */
export const session = area({
  routes: {
    'POST api/v1/user/login': (call) => {
      const { username, password, code } = call.body<Login>();
      const customer = findCustomer(call, username);
      if (customer.state === 'BLOCKED') throw new Refusal(409, 'CREDENTIALS_BLOCKED');
      if (customer.state === 'IN_REVISION') throw new Refusal(409, 'OB_IN_REVISION');
      if (customer.state === 'DISABLED') throw new Refusal(409, 'MANUAL_DISABLED');
      if (customer.failedLogins >= TRIES) throw new Refusal(401, 'LOGIN_ATTEMPTS_FAILED');
      if (!isPassword(customer, password)) {
        customer.failedLogins += 1;
        throw new Refusal(401, 'UNAUTHORIZED');
      }
      if (customer.password.oldHash) throw new Refusal(401, 'SHA512');
      customer.failedLogins = 0;
      return {
        code,
        token: call.bank.sessions.start(customer.username),
        username: customer.username,
        email: customer.email,
        documentNumber: customer.documentNumber,
        documentType: customer.documentType,
        firstName: customer.firstName,
        lastName: customer.lastName,
        cuil: customer.cuil,
        fiscalDocumentType: 'CUIL',
        referralCode: customer.referralCode,
      };
    },

    'POST api/v1/user/logout/:cuil': (call) => {
      const { token } = call.body<{ token: string }>();
      if (token) call.bank.sessions.end(token);
    },
  },
});

function findCustomer(call: Call, username = '') {
  const found = call.bank.customers.find((customer) => customer.username === username.toLowerCase());
  // An unknown user reads like a wrong password: nobody learns who banks here.
  if (!found) throw new Refusal(401, 'UNAUTHORIZED');
  return found;
}
