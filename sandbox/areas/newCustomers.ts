import type { Credentials, PersonalDetails } from '../../src/services/OnboardingService.types.ts';
import { area } from '../frame/area.ts';
import type { Bank } from '../frame/Bank.ts';
import { documentOf } from '../frame/documentOf.ts';
import { Refusal } from '../frame/Refusal.ts';
import { becomeCustomer, checkUsername } from '../onboarding/becomeCustomer.ts';
import type { Opening } from '../onboarding/Opening.ts';
import { localitiesOf } from '../onboarding/places.ts';
import { refuseIfTold } from '../onboarding/refusals.ts';
import { startReview } from '../onboarding/startReview.ts';
import { flows } from './flows.ts';
import { openingOf } from './openings.ts';

const ADULT = 18;

const PROCESS = 'api/v1/onboardings/:processId';

/** The last steps of opening an account: declarations, address, user name and password. */
export const newCustomers = area({
  base: 'onboarding',
  routes: {
    [`PUT ${PROCESS}/special-conditions/`]: (call) => {
      openingOf(call).conditions = call.body();
    },
    [`PUT ${PROCESS}/personal-details`]: (call) => {
      const { address, email } = call.body<PersonalDetails>();
      const opening = openingOf(call);
      const isPlace = localitiesOf(address?.province).some(
        ({ id }) => String(id) === String(address?.locality),
      );
      if (!isPlace || !address?.streetName || !address.streetNumber || !/^\d{4}$/.test(address.postalCode))
        throw new Refusal(400, 'BAD_REQUEST');
      if (email !== opening.email) throw new Refusal(400, 'BAD_REQUEST', 'Not the address that got the link');
      opening.home = address;
    },
    [`POST ${PROCESS}/complete-info`]: (call) => {
      const opening = openingOf(call);
      const { person, hasFaces, conditions } = opening;
      if (!person || !hasFaces || !conditions) throw new Refusal(409, 'INCOMPLETE');
      if (ageOf(person.birthDate, call.bank) < ADULT)
        throw new Refusal(422, 'UNDER_AGE', undefined, { step: 'CHECK_AGE' });
      reviewIfRefused(call.bank, opening, () => refuseIfTold(call.bank, 'check'));
    },

    'POST api/v1/onboardings/validate-username': (call) => {
      const { username = '', processId = '' } = call.body<{ username: string; processId: string }>();
      checkUsername(call.bank, openingOf(call, processId), username);
    },
    [`PUT ${PROCESS}/credentials`]: (call) => {
      openingOf(call).credentials = credentialsOf(call.body<Credentials>());
    },
    [`POST ${PROCESS}/onboard`]: (call) => {
      const opening = openingOf(call);
      const { bank } = call;
      reviewIfRefused(bank, opening, () => refuseIfTold(bank, 'customer'));
      const isReviewed = flows.of(bank).some(({ flow, enabled }) => flow === 'ob_in_revision' && enabled);
      becomeCustomer(bank, opening, isReviewed ? 'IN_REVISION' : 'ACTIVE');
      if (isReviewed) startReview(bank, opening);
    },
    [`POST ${PROCESS}/create-user`]: (call) => {
      const opening = openingOf(call);
      const { token, ...credentials } = call.body<Credentials & { token: string }>();
      if (!opening.review?.token || opening.review.token !== token) throw new Refusal(409, 'EXPIRED_TOKEN');
      opening.credentials = credentialsOf(credentials);
      becomeCustomer(call.bank, opening, 'ACTIVE');
    },

    [`POST ${PROCESS}/tyc`]: async (call) => {
      const { person, email } = openingOf(call);
      return {
        template: await documentOf({
          title: 'Caja de ahorro: términos y condiciones',
          rows: [
            ['Titular', `${person?.names ?? ''} ${person?.lastNames ?? ''}`.trim() || email],
            ['DNI', person?.number ?? '-'],
          ],
          paragraphs: [
            'El banco abre a tu nombre una caja de ahorro en pesos y otra en dólares, con una tarjeta de débito virtual.',
            'Abrir y mantener las cuentas no tiene cargo. Los precios de los demás servicios están en el anexo.',
            'Podés cerrar la cuenta cuando quieras y arrepentirte sin costo dentro de los 10 días hábiles.',
          ],
        }),
      };
    },
  },
});

/** Runs a check. If it refuses the applicant, the bank's staff review the opening and answer by e-mail. */
function reviewIfRefused(bank: Bank, opening: Opening, check: () => void) {
  try {
    check();
  } catch (error) {
    startReview(bank, opening);
    throw error;
  }
}

function credentialsOf({ username = '', password = '' }: Partial<Credentials>): Credentials {
  if (!/^(?!\d)\w{5,20}$/.test(username) || !/^[\da-f]{128}$/.test(password))
    throw new Refusal(400, 'BAD_REQUEST');
  return { username, password };
}

/** Returns a person's age in whole years. `birthDate` is like "14/03/1994". */
function ageOf(birthDate: string, { clock }: Bank) {
  const [day = '', month = '', year = ''] = birthDate.split(/[/-]/);
  const today = clock.today();
  const hadBirthday = today.slice(5) >= `${month}-${day}`;
  return Number(today.slice(0, 4)) - Number(year) - (hadBirthday ? 0 : 1);
}
