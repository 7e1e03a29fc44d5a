import { randomUUID } from 'node:crypto';

import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import type { Call } from '../frame/Call.ts';
import { Refusal } from '../frame/Refusal.ts';
import { legalTexts } from '../onboarding/legalTexts.ts';
import type { Opening } from '../onboarding/Opening.ts';
import { refusalSwitches, refuseIfTold } from '../onboarding/refusals.ts';
import { register } from '../onboarding/register.ts';

const PHONE_TRIES = 5;

const PROCESS = 'api/v1/onboardings/:processId';

/** The first steps of opening an account: the confirmed e-mail address, then the phone. */
export const openings = area({
  base: 'onboarding',
  /** All openings by their id. */
  start: () => new Map<string, Opening>(),
  routes: {
    'POST api/v1/onboardings': (call, known) => {
      const { detail } = call.body<{ detail: { email: string } }>();
      const opening = { id: randomUUID(), email: String(detail?.email), phoneTries: 0 };
      known.set(opening.id, opening);
      return { id: opening.id };
    },
    [`POST ${PROCESS}/validate-email`]: (call) => {
      const opening = openingOf(call);
      const email = String(call.body<{ email: string }>().email);
      checkEmail(call.bank, email);
      opening.email = email;
    },
    [`POST ${PROCESS}/send-email`]: (call) => {
      const { id, email } = openingOf(call);
      call.bank.outbox.send({
        customer: email,
        channel: 'EMAIL',
        subject: 'Creá tu cuenta',
        text: 'Abrí el enlace en el mismo teléfono en el que empezaste.',
        link: `/validate/email/${id}`,
      });
    },
    [`PUT ${PROCESS}/referred-code`]: (call) => {
      const code = String(call.body<{ code: string }>().code).toUpperCase();
      const friend = call.bank.customers.find(({ referralCode }) => referralCode === code);
      if (!friend) throw new Refusal(404, 'CODE_NOT_FOUND');
      openingOf(call).friend = friend;
    },
    [`PUT ${PROCESS}/device-existence`]: (call) => {
      openingOf(call);
      refuseIfTold(call.bank, 'device');
    },
    [`PUT ${PROCESS}/phone/existence`]: (call, known) => {
      const opening = openingOf(call);
      const { countryCode = '', areaCode = '', phoneNumber = '' } = call.body<Record<string, string>>();
      const phone = { countryCode, areaCode, number: phoneNumber };
      if (opening.phoneTries >= PHONE_TRIES) throw new Refusal(409, 'EXHAUSTED_ATTEMPTS');
      const owners = [...call.bank.customers, ...[...known.values()].filter(isReviewed)];
      if (owners.some((owner) => owner !== opening && owner.phone && isSamePhone(owner.phone, phone))) {
        opening.phoneTries += 1;
        throw new Refusal(409, 'ONBOARDED_PHONE');
      }
      opening.phone = phone;
    },

    'GET api/v1/onboardings/resume-days': () => 7,
    'GET api/v1/template/:type': (call) => {
      const text = legalTexts[call.param('type')];
      if (!text) throw new Refusal(404, 'TEMPLATE_NOT_FOUND');
      return { template: Buffer.from(text).toString('base64') };
    },
  },
  guide: () => ({
    title: 'Abrir una cuenta',
    text: 'Con cualquier mail y cualquier DNI: el banco lee a la persona en el código de barras de las fotos. El mail con el enlace llega a «Mensajes enviados». Con una de estas respuestas se ve qué pasa cuando algo no sale bien; una revisión termina en un minuto y avisa por mail.',
    switches: refusalSwitches,
    rows: register.map(({ names, lastNames, number, birthDate, order }) => ({
      title: `${names} ${lastNames}`,
      text: 'El registro de las personas la conoce: con otros datos no pasa.',
      detail: `DNI ${number} · nacimiento ${birthDate} · trámite ${order}`,
    })),
  }),
});

/** Checks an e-mail address before there is an opening. */
export const emailCheck = area({
  routes: {
    'POST api/v1/validations/email': (call) => {
      checkEmail(call.bank, String(call.body<{ email: string }>().email));
    },
  },
});

/** Returns the opening that a call is about. Refuses the call when there is none. */
export function openingOf(call: Call, id = call.param('processId')): Opening {
  const opening = openings.of(call.bank).get(id);
  if (!opening) throw new Refusal(404, 'ONBOARDING_NOT_FOUND');
  return opening;
}

/** Whether the bank's staff review the opening. Only this blocks others with the same e-mail, phone or document. */
export const isReviewed = ({ review }: Opening) => review !== undefined;

function checkEmail(bank: Bank, email: string) {
  const isIt = (owner: { email: string }) => owner.email.toLowerCase() === email.toLowerCase();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email) || email.endsWith('.invalid'))
    throw new Refusal(409, 'CONFLICT');
  const owner = bank.customers.find(isIt);
  const isInReview = [...openings.of(bank).values()].some((opening) => isIt(opening) && isReviewed(opening));
  if (isInReview || owner?.state === 'IN_REVISION') throw new Refusal(409, 'EMAIL_IN_PROCESS');
  if (owner) throw new Refusal(409, 'EMAIL_ALREADY_ONBOARDED');
  refuseIfTold(bank, 'email');
}

type Phone = NonNullable<Opening['phone']>;
const isSamePhone = (one: Phone, other: Phone) =>
  `${one.areaCode} ${one.number}` === `${other.areaCode} ${other.number}`;
