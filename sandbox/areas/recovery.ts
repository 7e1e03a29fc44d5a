/*
 * Lets somebody who can't sign in get back the user name or choose a new password. The phone calls
 * come first: `start` shows the masked number, `send-sms` sends a code, and `finish` checks it and
 * notes in `proved` how long the confirmation lasts. `findProved` demands that note before a user
 * name or a link is mailed. The link's token in `links` then allows the last call to replace the
 * password, which also clears the confirmation and the remaining links.
 */
import { createHash, randomBytes } from 'node:crypto';

import { PASSWORD } from '../customers.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import { type Customer, isPassword, noPhones, passwordRecord } from '../frame/Customer.ts';
import { Refusal } from '../frame/Refusal.ts';

/**
 * In milliseconds, like the times that `getTime` returns.
 */
const MINUTES = 60 * 1000;
/** The customer whose phone can't receive text messages. */
const WITH_LANDLINE = 'telefonofijo';

type Person = { documentNumber: string; username: string };
type NewPassword = Person & { password: string; passwordOld: string | null; token: string };

type State = {
  /** Until when a customer's phone counts as confirmed, by user name. */
  proved: Map<string, number>;
  /** The mailed links by their token. Each is valid for one new password. */
  links: Map<string, { username: string; expires: number }>;
  /**
   * Password records used before the current one, newest first, by user name.
   */
  earlier: Map<string, Customer['password'][]>;
};

const PHONE = 'api/v1/second-factor/phone-validation/unauthenticated';
const USER = 'api/v1/user/forbidden';

/** The recovery of a forgotten password or user name: the customer confirms the phone, then gets an e-mail. */
export const recovery = area<State>({
  start: () => ({ proved: new Map(), links: new Map(), earlier: new Map() }),
  routes: {
    [`POST ${PHONE}/start`]: (call) => {
      const { documentNumber, username } = call.body<Person>();
      const customer = findByDocument(call.bank, documentNumber);
      // The name is compared only if the query asks for it, since somebody who forgot the user
      // name can't give it.
      if (call.query.checkUsername === 'true' && !isName(customer, username))
        throw new Refusal(409, 'INVALID_CREDENTIALS', 'name does not match');
      if (customer.state === 'IN_REVISION') throw new Refusal(409, 'IN_REVISION', 'User is in REVISION');
      if (customer.state === 'DISABLED') throw new Refusal(409, 'MANUAL_DISABLED', 'User is MANUAL_DISABLED');
      const { areaCode, number } = customer.phone;
      // Shows the last four digits, so area code 11 and number 45671234 give "11 ****-1234". A
      // customer without a number gets the empty value itself.
      return { hidenPhone: number && `${areaCode} ****-${number.slice(-4)}` };
    },
    [`POST ${PHONE}/send-sms`]: (call) => {
      const customer = findByDocument(call.bank, call.body<Person>().documentNumber);
      if (!customer.phone.number) throw new Refusal(409, 'INVALID_PHONE', 'The phone is invalid');
      if (customer.username === WITH_LANDLINE)
        throw new Refusal(409, 'INVALID_PHONE', 'The phone is a landline');
      call.bank.codes.send(customer.username, 'SMS');
    },
    [`POST ${PHONE}/finish`]: (call, { proved }) => {
      const { dni, code } = call.body<{ dni: string; code: string }>();
      const { username } = findByDocument(call.bank, dni);
      // Must come before `proved.set`: when the check throws, the phone stays unconfirmed.
      call.bank.codes.check(username, 'SMS', code, 'recovery');
      proved.set(username, call.bank.clock.now().getTime() + 30 * MINUTES);
    },

    [`POST ${USER}/username`]: (call, state) => {
      const { bank } = call;
      // The confirmation isn't used up here, so the same one can still serve to ask for a password
      // link.
      const customer = findProved(bank, state, call.body<Person>().documentNumber);
      bank.outbox.send({
        customer: customer.username,
        channel: 'EMAIL',
        subject: 'Tu usuario',
        text: `Tu usuario es ${customer.username}.`,
      });
      return { email: maskedEmail(customer) };
    },
    [`POST ${USER}/password/start`]: (call, state) => {
      const { documentNumber, username } = call.body<Person>();
      const { bank } = call;
      const customer = findProved(bank, state, documentNumber);
      if (!isName(customer, username)) throw new Refusal(409, 'INVALID_CREDENTIALS', 'name does not match');
      // 24 random bytes make 32 characters that can stand in a link as they are.
      const token = randomBytes(24).toString('base64url');
      const expires = bank.clock.now().getTime() + 30 * MINUTES;
      state.links.set(token, { username: customer.username, expires });
      bank.outbox.send({
        customer: customer.username,
        channel: 'EMAIL',
        subject: 'Cambiá tu contraseña',
        text: 'Abrí el enlace en tu teléfono y elegí una contraseña nueva. Vence en 30 minutos.',
        link: `/password/recovery/${token}`,
      });
      return { email: maskedEmail(customer) };
    },
    [`POST ${USER}/password/finish`]: (call, { proved, links, earlier }) => {
      const { documentNumber, username, password, passwordOld, token = '' } = call.body<NewPassword>();
      const link = links.get(token);
      const customer = findByDocument(call.bank, documentNumber);
      // A token that isn't known gives undefined, which equals no user name, so `expires` is read
      // only when there is a link. The link must also belong to the customer whose document was
      // sent.
      const isGood = link?.username === customer.username && link.expires > call.bank.clock.now().getTime();
      if (!isGood || !isName(customer, username)) throw new Refusal(409, 'EXPIRED_TOKEN');
      // The app sends the password as 128 lower-case hex digits, not as typed text.
      if (!/^[\da-f]{128}$/.test(password ?? '')) throw new Refusal(400, 'INVALID_PASSWORD');

      // The current record goes in front of the earlier ones: after A and then B, a change to C
      // compares with B and A, and stores both as earlier. The list isn't shortened.
      const before = [customer.password, ...(earlier.get(customer.username) ?? [])];
      const isRepeated =
        before.some((record) => isPassword({ ...customer, password: record }, password)) ||
        (customer.password.oldHash && passwordOld === oldHashOf(PASSWORD));
      if (isRepeated) throw new Refusal(409, 'PASSWORD_REPEATED', 'It is the same as an earlier one');
      earlier.set(customer.username, before);
      customer.password = passwordRecord(String(password));
      customer.failedLogins = 0;
      // Ends what others could still use: sessions opened with the old password, earlier links, and the keys of all
      // phones. The customer's own phone then asks for the new password and for codes, until it is registered again.
      Object.assign(customer, noPhones());
      // This includes the link just used, which makes it good for one change. A Map allows entries
      // to be deleted during its own loop.
      for (const [sent, { username: owner }] of links) if (owner === customer.username) links.delete(sent);
      proved.delete(customer.username);
      call.bank.sessions.endAll(customer.username);
    },
  },
});

const oldHashOf = (text: string) => createHash('sha1').update(text).digest('hex');

/**
 * Only the sent name is put in lower case, so "Ana" matches the stored "ana".
 */
const isName = (customer: Customer, username = '') => customer.username === String(username).toLowerCase();

/**
 * Keeps two letters and all from the "@" on: "maria" before the "@" becomes "ma*****".
 */
const maskedEmail = ({ email }: Customer) => email.replace(/^(..).*(?=@)/, '$1*****');

const findByDocument = (bank: Bank, documentNumber: string | undefined) =>
  bank.customer({ documentNumber: String(documentNumber) });

function findProved(bank: Bank, { proved }: State, documentNumber: string | undefined) {
  const customer = findByDocument(bank, documentNumber);
  // A customer without a confirmation counts as one that ended in 1970, so both cases get the same
  // refusal.
  if ((proved.get(customer.username) ?? 0) < bank.clock.now().getTime())
    throw new Refusal(403, 'PHONE_NOT_VALIDATED');
  return customer;
}
