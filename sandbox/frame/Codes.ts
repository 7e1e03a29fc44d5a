import { randomInt, randomUUID } from 'node:crypto';

import type { Clock } from './Clock.ts';
import type { Outbox } from './Outbox.ts';
import { Refusal } from './Refusal.ts';

type Channel = 'EMAIL' | 'SMS';
type SentCode = { code: string; expires: number; wrongTries: number; usedFor: Set<string>; proof?: string };

const MINUTES = 60 * 1000;
const TRIES = 3;
const refused = () => new Refusal(422, 'INVALID_TOKEN', 'El código es incorrecto');

/** One-time codes, by default with 8 digits by e-mail and 4 by SMS. A new code makes the previous one invalid. */
export class Codes {
  #sent = new Map<string, SentCode>();
  #proofs = new Map<string, string>();
  #clock: Clock;
  #outbox: Outbox;

  constructor(clock: Clock, outbox: Outbox) {
    this.#clock = clock;
    this.#outbox = outbox;
  }

  /**
   * Sends a code. `to` is a user name or, before somebody is a customer, another id of the person. With `onlyFor`, the
   * code is valid for that step alone: for codes that go to a phone number which isn't confirmed yet.
   */
  send(
    to: string,
    channel: Channel,
    subject = 'Tu código de seguridad',
    onlyFor = '',
    length = channel === 'EMAIL' ? 8 : 4,
  ) {
    const code = String(randomInt(10 ** length)).padStart(length, '0');
    const expires = this.#clock.now().getTime() + 10 * MINUTES;
    this.#sent.set(`${to} ${channel} ${onlyFor}`, { code, expires, wrongTries: 0, usedFor: new Set() });
    this.#outbox.send({
      customer: to,
      channel,
      subject,
      text: `Tu código es ${code}. Vence en 10 minutos. No lo compartas con nadie.`,
      code,
    });
  }

  /**
   * Refuses a wrong, expired or used code. One code may confirm several steps of an operation (add a contact, then
   * order the cash), but none of them twice.
   */
  check(to: string, channel: Channel, code: unknown, step: string) {
    const sent = this.#sent.get(`${to} ${channel} ${step}`) ?? this.#sent.get(`${to} ${channel} `);
    if (!sent || sent.wrongTries >= TRIES || sent.expires < this.#clock.now().getTime()) throw refused();
    if (sent.code !== String(code)) {
      sent.wrongTries += 1;
      throw refused();
    }
    if (sent.usedFor.has(step)) throw refused();
    sent.usedFor.add(step);
  }

  /** Returns a token for a correct code. Returns the same one if the code is sent again after a lost answer. */
  proveBy(to: string, channel: Channel, code: unknown) {
    const sent = this.#sent.get(`${to} ${channel} `);
    if (sent?.proof && this.#proofs.has(sent.proof) && sent.code === String(code)) return sent.proof;
    this.check(to, channel, code, 'proof');
    const proof = this.prove(to, channel);
    if (sent) sent.proof = proof;
    return proof;
  }

  /** Returns a token which proves that the person passed a check by this channel. */
  prove(to: string, channel: Channel) {
    const proof = randomUUID();
    this.#proofs.set(proof, `${to} ${channel}`);
    return proof;
  }

  /** Uses up a token of `prove`. Refuses any other. */
  spend(to: string, channel: Channel, proof: unknown) {
    if (this.#proofs.get(String(proof)) !== `${to} ${channel}`) throw refused();
    this.#proofs.delete(String(proof));
  }
}
