/*
 * Serves the fixed lists from which the onboarding forms let people choose, and the provinces and
 * localities from places.ts. The handlers keep no state, and only the two routes below a country
 * can refuse a call.
 */
import type { ListEntry } from '../../src/services/OnboardingService.types.ts';
import { area } from '../frame/area.ts';
import { Refusal } from '../frame/Refusal.ts';
import { localitiesOf, provinces } from '../onboarding/places.ts';

const MARITAL_STATUSES: ListEntry[] = [
  { id: 1, description: 'Soltero/a' },
  { id: 2, description: 'Casado/a' },
  { id: 3, description: 'Divorciado/a' },
  { id: 4, description: 'Viudo/a' },
  { id: 5, description: 'Unión convivencial' },
];

const OCCUPATIONS: ListEntry[] = [
  { id: 1, description: 'Relación de dependencia' },
  { id: 2, description: 'Monotributista' },
  { id: 3, description: 'Autónomo/a' },
  { id: 4, description: 'Jubilado/a o pensionado/a' },
  { id: 5, description: 'Estudiante' },
  { id: 6, description: 'Ama de casa' },
  { id: 7, description: 'Sin ocupación' },
];

/**
 * Kept as text, like the route's answer: the codes are labels of two to four digits, not
 * quantities.
 */
const AREA_CODES = ['11', '221', '223', '261', '291', '299', '341', '342', '351', '381', '387', '2901'];

/**
 * Compared as text, because route parameters are strings.
 */
const ARGENTINA = '80';

/** The options of the forms for opening an account and for requesting a card. */
export const choices = area({
  base: 'onboarding',
  routes: {
    'GET api/v1/values/marital-status': () => MARITAL_STATUSES,
    'GET api/v1/values/legal-situations': () => OCCUPATIONS,
    'GET api/v1/values/area-codes': () => AREA_CODES,
    'GET api/v1/values/country/:country/provinces': (call) => {
      if (call.param('country') !== ARGENTINA) throw new Refusal(404, 'COUNTRY_NOT_FOUND');
      return provinces;
    },
    'GET api/v1/values/country/:country/provinces/:province/localities': (call) => {
      // The country in this path isn't checked; the province alone decides the answer.
      const towns = localitiesOf(call.param('province'));
      // An empty list is how an unknown province shows, so it becomes a 404 instead of a form
      // without options.
      if (towns.length === 0) throw new Refusal(404, 'PROVINCE_NOT_FOUND');
      return towns;
    },
  },
});
