import type {
  DocumentData,
  DocumentReading,
  SelfieData,
} from '../../src/services/OnboardingService.types.ts';
import { area } from '../frame/area.ts';
import { listOf } from '../frame/listOf.ts';
import { Refusal } from '../frame/Refusal.ts';
import { photoOf, readDocument } from '../onboarding/readDocument.ts';
import { refuseIfTold } from '../onboarding/refusals.ts';
import { compareWithRegister } from '../onboarding/register.ts';
import { isReviewed, openingOf, openings } from './openings.ts';

const GESTURES = ['SMILE', 'CLOSE_LEFT', 'CLOSE_RIGHT'];

const PERSON = {
  names: /\S/,
  lastNames: /\S/,
  gender: /^[MFXO]$/,
  number: /^\d{7,9}$/,
  birthDate: /^(0[1-9]|[12]\d|3[01])[/-](0[1-9]|1[0-2])[/-](19|20)\d\d$/,
  order: /^\d{11}$/,
};

/** The identity checks for opening an account: photos of the document and of the face. */
export const identities = area({
  base: 'onboarding',
  routes: {
    'POST api/v1/sub-steps/:processId/images/:code': (call) => void openingOf(call),
    'POST api/v1/barcode': async (call): Promise<DocumentReading> => {
      const { processId = '', front, back } = call.body<Record<'processId' | 'front' | 'back', string>>();
      openingOf(call, processId);
      const person = await readDocument([back, front]);
      if (!person) throw new Refusal(422, 'BARCODE_NOT_FOUND');
      return {
        orderId: person.order,
        documentNumber: person.number,
        lastName: person.lastNames,
        surName: person.names,
        birthDate: person.birthDate,
        gender: person.gender,
      };
    },

    'PUT api/v1/onboardings/:processId/document': (call) => {
      const opening = openingOf(call);
      const sent = call.body<DocumentData>();
      const person = {
        names: String(sent.firstName ?? ''),
        lastNames: String(sent.lastName ?? ''),
        gender: String(sent.gender ?? ''),
        number: String(sent.number ?? ''),
        birthDate: String(sent.birthDate ?? ''),
        order: String(sent.order ?? ''),
      };
      const isWhole = Object.entries(PERSON).every(([field, form]) =>
        form.test(person[field as keyof typeof PERSON]),
      );
      if (!isWhole || !photoOf(sent.frontBase64) || !photoOf(sent.backBase64))
        throw new Refusal(400, 'BAD_REQUEST');

      const isCustomer = call.bank.customers.some(
        (customer) => customer !== opening.customer && customer.documentNumber === person.number,
      );
      const isInReview = [...openings.of(call.bank).values()].some(
        (other) => other !== opening && isReviewed(other) && other.person?.number === person.number,
      );
      if (isCustomer || isInReview)
        throw new Refusal(422, 'DOCUMENT_EXISTS', undefined, { step: 'CHECK_DOCUMENT_EXISTENCE' });
      refuseIfTold(call.bank, 'document');
      opening.person = person; // saved before the check: applicants go on if only their name differs from the register
      compareWithRegister(person);
    },

    'PUT api/v1/onboardings/:processId/person': (call) => {
      const [selfie, gesture] = listOf(call.body<SelfieData>().images);
      const opening = openingOf(call);
      if (!photoOf(selfie?.imageBase64) || !photoOf(gesture?.imageBase64))
        throw new Refusal(400, 'BAD_REQUEST');
      if (selfie?.imageType !== 'NATURAL' || !GESTURES.includes(gesture?.imageType ?? ''))
        throw new Refusal(400, 'BAD_REQUEST');
      refuseIfTold(call.bank, 'faces');
      opening.hasFaces = true;
    },
  },
});
