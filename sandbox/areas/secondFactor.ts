/*
 * Proves that the signed-in customer is behind an operation. Codes are sent by e-mail or SMS, and
 * a right one is exchanged through `proveBy` for a token that the app gets back. Registering a
 * phone instead checks an e-mail code from the request header and adds a new key to the customer's
 * `securePhones`, where `is-secure` looks it up later.
 */
import { randomBytes } from 'node:crypto';

import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';

/** The second factor for operations: a code by e-mail or SMS, or a phone that is registered as secure. */
export const secondFactor = area({
  routes: {
    'GET api/v1/second-factor': () => undefined,
    'GET api/v1/second-factor/send': ({ bank, customer }) => bank.codes.send(customer.username, 'EMAIL'),
    'POST api/v1/second-factor': (call) => {
      const { token } = call.body<{ token: string }>();
      const { username } = call.customer;
      return { token: call.bank.codes.proveBy(username, 'EMAIL', token) };
    },

    'POST api/v1/second-factor/phone-validation/start': ({ bank, customer }) => {
      // Checked before sending, so no code goes to a phone that isn't validated.
      if (!customer.phone.validated) throw new Refusal(422, 'PHONE_NOT_VALIDATED');
      bank.codes.send(customer.username, 'SMS');
    },
    'POST api/v1/second-factor/phone-validation/finish': (call) => {
      const { code } = call.body<{ code: string }>();
      const { username } = call.customer;
      try {
        return { token: call.bank.codes.proveBy(username, 'SMS', code) };
      } catch {
        throw new Refusal(400, 'INVALID_TOKEN'); // to the app, 422 would mean that the phone can't be used
      }
    },

    'POST api/v1/secure-phone': (call) => {
      const { customer } = call;
      // Must stay ahead of the key: if the check throws, no phone is registered.
      call.bank.codes.check(
        customer.username,
        'EMAIL',
        call.header('second-factor-validation-code'),
        'secure-phone',
      );
      const publicKey = randomBytes(32).toString('base64url');
      // Added to the earlier keys, so phones registered before stay secure.
      customer.securePhones.push(publicKey);
      return { publicKey };
    },
    'GET api/v1/secure-phone/is-secure': ({ customer, query }) => ({
      secure: customer.securePhones.includes(query.publicKey ?? ''),
    }),
  },
});
