import type { OutboxMessage } from '../doors.ts';
import type { Clock } from './Clock.ts';

/** The e-mails, text messages and push messages that the bank sent, the newest first. */
export class Outbox {
  readonly messages: OutboxMessage[] = [];
  #clock: Clock;

  constructor(clock: Clock) {
    this.#clock = clock;
  }

  send(message: Omit<OutboxMessage, 'at'>) {
    this.messages.unshift({ ...message, at: this.#clock.now().toISOString() });
  }
}
