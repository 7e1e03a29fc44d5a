import { area } from '../frame/area.ts';
import type { Call } from '../frame/Call.ts';
import { type PerCustomer, perCustomer } from '../frame/perCustomer.ts';
import { Refusal } from '../frame/Refusal.ts';

type Place = { id: string; description: string };
export type Address = {
  /** Identifies the address when the app orders a delivery to it. */
  addressType: string;
  street: string;
  gateNumber: string;
  /** "0" if there is none. */
  floor: string;
  apartment: string;
  zipCode: string;
  province: Place;
  location: Place;
};

const TYPES = [
  { id: 1, type: 'REAL', description: 'Domicilio real' },
  { id: 2, type: 'LABORAL', description: 'Domicilio laboral' },
  { id: 3, type: 'ALTERNATIVO', description: 'Domicilio alternativo' },
];

const STREETS = ['Av. San Martín', 'Belgrano', 'Rivadavia', 'Los Aromos', 'Sarmiento'];

/** The customers' addresses. The first one is from the opening of the account. */
export const addresses = area<PerCustomer<Address[]>>({
  start: perCustomer(({ documentNumber }) => {
    const number = Number(documentNumber);
    return [
      {
        addressType: 'REAL',
        street: STREETS[number % STREETS.length] ?? 'Belgrano',
        gateNumber: String(100 + (number % 4900)),
        floor: number % 2 ? '3' : '0',
        apartment: number % 2 ? 'B' : '',
        zipCode: '1406',
        province: { id: '1', description: 'Ciudad Autónoma de Buenos Aires' },
        location: { id: '101', description: 'Flores' },
      },
    ];
  }),
  routes: {
    'GET api/v1/catalogs/address-types': () => TYPES,
    'GET api/v1/addresses': (call, of) => {
      checkPerson(call, call.query['document-number']);
      return of(call.customer);
    },
    'POST api/v1/addresses': (call, of) => {
      const { documentNumber, address } = call.body<{ documentNumber: string; address: Address }>();
      checkPerson(call, documentNumber);
      const known = of(call.customer);
      if (!address || !TYPES.some(({ type }) => type === address.addressType))
        throw new Refusal(400, 'BAD_REQUEST');
      const { addressType, street, gateNumber, floor, apartment, zipCode, province, location } = address;
      if (!street || !gateNumber || !zipCode || !province || !location) throw new Refusal(400, 'BAD_REQUEST');
      const same = known.findIndex((each) => each.addressType === addressType);
      if (same === 0) throw new Refusal(409, 'ADDRESS_TYPE_TAKEN'); // the home address can't be changed without proof
      const entered = { addressType, street, gateNumber, floor, apartment, zipCode, province, location };
      known.splice(same < 0 ? known.length : same, 1, entered);
    },
  },
});

function checkPerson({ customer }: Call, cuil: string | undefined) {
  if (cuil !== customer.cuil) throw new Refusal(403, 'FORBIDDEN');
}
