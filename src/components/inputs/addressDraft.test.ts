import { type AddressDraft, addressOf, canFill, changeAddress, emptyAddress } from './addressDraft';

const whole: AddressDraft = {
  addressType: { id: 2, type: 'LABORAL', description: 'Domicilio laboral' },
  province: { id: 1, description: 'Mendoza' },
  location: { id: 7, description: 'Godoy Cruz' },
  street: 'Belgrano',
  gateNumber: '120',
  floor: '3',
  apartment: 'B',
  zipCode: '5501',
};
const filled = (draft: AddressDraft) =>
  Object.entries(draft)
    .filter(([, value]) => value)
    .map(([field]) => field)
    .sort();

test.each<[keyof AddressDraft, string[]]>([
  ['addressType', ['addressType']],
  ['province', ['addressType', 'province']],
  ['location', ['addressType', 'location', 'province']],
  ['street', ['addressType', 'location', 'province', 'street']],
  ['gateNumber', ['addressType', 'gateNumber', 'location', 'province', 'street']],
  ['floor', filled(whole)],
  ['zipCode', filled(whole)],
])('changing the %s clears the fields that depend on it', (field, left) => {
  expect(filled(changeAddress(whole, field, whole[field]))).toEqual(left);
});

test('fields can be filled in from top to bottom, and the floor is optional', () => {
  const free = (draft: AddressDraft) =>
    (Object.keys(whole) as (keyof AddressDraft)[]).filter((field) => canFill(draft, field));
  expect(free(emptyAddress)).toEqual(['addressType']);
  expect(free({ ...whole, gateNumber: '', floor: '', apartment: '', zipCode: '' })).not.toContain('zipCode');
  expect(free({ ...whole, floor: '' })).not.toContain('apartment');
  expect(free({ ...whole, street: ' ' })).not.toContain('gateNumber');
  expect(addressOf({ ...whole, floor: '', apartment: '' })).toMatchObject({
    addressType: 'LABORAL',
    floor: '',
  });
});

test('a postal code takes digits and blanks, and an address without one is incomplete', () => {
  expect(changeAddress(whole, 'zipCode', '55a').zipCode).toBe('5501');
  expect(changeAddress(whole, 'zipCode', '55 01').zipCode).toBe('55 01');
  expect(addressOf({ ...whole, zipCode: ' ' })).toBeUndefined();
});
