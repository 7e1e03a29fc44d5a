import { randomBytes } from 'node:crypto';

import type { Bank } from '../frame/Bank.ts';
import type { Opening } from './Opening.ts';

const MINUTE = 60_000;

/** Starts a review by the bank's staff. A minute later, an e-mail lets the applicant choose user name and password. */
export function startReview(bank: Bank, opening: Opening) {
  if (opening.review) return;
  opening.review = {};
  bank.clock.after(MINUTE, () => {
    const token = randomBytes(24).toString('base64url');
    opening.review = { token };
    bank.outbox.send({
      customer: opening.email,
      channel: 'EMAIL',
      subject: 'Tu cuenta está aprobada',
      text: 'Terminamos de revisar tus datos. Elegí tu usuario y tu contraseña para empezar a usarla.',
      link: `/onboarding/${opening.person?.number}/credentials/${opening.id}/token/${token}`,
    });
  });
}
