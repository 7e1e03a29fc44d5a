import { write } from '@/platform/files';

import { EventBus } from './EventBus';
import { hasUndefinedValues, isEmpty, isEmptyArray, isNotEmpty } from './emptiness';
import { formatDateTicket } from './formatDateTicket';
import { getBiggestElementByProp, getTotalAmount, sortList } from './lists';
import { rejectablePromiseAll } from './rejectablePromiseAll';
import {
  capitalizeText,
  capitalizeWords,
  formatPhone,
  getElipsedSentence,
  getInitialCharacters,
  getServiceAmount,
} from './texts';
import {
  areaCodeValidator,
  phoneNumberValidator,
  validateAlias,
  validateDate,
  validateEmail,
} from './validators';
import { dropWaits, timeout } from './wait';
import { writeFile } from './writeFile';

jest.mock('@/platform/files', () => ({ write: jest.fn(async () => 'path') }));

test.each([
  [
    validateEmail,
    ['ana.perez@banco.com.ar', '"ana perez"@banco.ar', 'a@[10.0.0.1]'],
    ['', 'a..b@c.ar', 'a@c', 'a@c.a', '.a@c.ar', 'a@b@c.ar'],
  ],
  [validateAlias, ['', 'mi.alias-1', '0'.repeat(22)], ['corto', 'a'.repeat(21), 'mi_alias', '0'.repeat(23)]],
  [
    validateDate,
    ['', '1/1/2020', '01-12-2020', '31/02/2020'],
    ['1/13/2020', '1/1/20', '32/1/2020', '1/1/20201'],
  ],
  [areaCodeValidator, ['11', '221', '3541'], ['', '1', '12', '411']],
])('%p accepts valid texts and refuses invalid ones', (validate, accepted, refused) => {
  expect(accepted.filter((text) => !validate(text))).toEqual([]);
  expect(refused.filter(validate)).toEqual([]);
});

test('area code and number have ten digits', () => {
  expect(phoneNumberValidator('11', '40001234')).toBe(true);
  expect(phoneNumberValidator('11', '4000123')).toBe(false);
  expect(phoneNumberValidator('', '4000123456')).toBe(false);
});

test.each([
  [capitalizeWords('JUAN PÉREZ (hijo)'), 'Juan Pérez (Hijo)'],
  [capitalizeWords(undefined), ''],
  [capitalizeText('miCuenta  N°12-ARS'), 'Mi Cuenta N 12 Ars'],
  [getElipsedSentence('CAJA DE AHORRO PESOS', 10), 'Caja De...'],
  [getInitialCharacters('juan carlos pérez'), 'jcp'],
  [formatDateTicket('2024-03-09'), '09 de Marzo 2024'],
  [formatDateTicket(''), ''],
  [formatPhone({ countryCode: 54, areaCode: 11, prefix: '15', number: 40001234 }), '+54 11 15 40001234'],
  [getServiceAmount('$', { alternativeAmount: '', amount: 10 }), '$ 10'],
])('a text is formatted as %j', (made, wanted) => expect(made).toBe(wanted));

test('an empty list is empty for `isEmptyArray`, but not for `isEmpty`', () => {
  expect([isEmpty([]), isEmptyArray([]), isNotEmpty([])]).toEqual([false, true, false]);
  expect([hasUndefinedValues({ a: [{ b: 0 }] }), hasUndefinedValues({ a: [{ b: undefined }] })]).toEqual([
    false,
    true,
  ]);
});

test('lists are summed, searched and sorted', () => {
  const list = [
    { id: 1, n: 2 },
    { id: 2, n: 3 },
    { id: 3, n: 3 },
  ];
  expect(getTotalAmount(list, 'n')).toBe(8);
  expect(getTotalAmount(list, undefined, ({ n }) => n * 2)).toBe(16);
  expect(getTotalAmount(undefined, undefined)).toBe(0);
  expect(getBiggestElementByProp(list, 'n')?.id).toBe(3);
  expect(sortList(list, 'id', true).map(({ id }) => id)).toEqual([3, 2, 1]);
});

test('a failed promise gives the default, and the others keep their position', async () => {
  await expect(rejectablePromiseAll([Promise.resolve(1), Promise.reject(new Error())], 0)).resolves.toEqual([
    1, 0,
  ]);
});

test('removing one listener removes all of that event', () => {
  const bus = new EventBus();
  const listener = jest.fn();
  const first = bus.add('refresh', listener);
  expect(bus.add('refresh', listener).index).toBe(1);
  bus.fire('refresh', 'now');
  bus.remove(first);
  bus.fire('refresh');
  expect(listener.mock.calls).toEqual([['now'], ['now']]);
});

test('a wait that the end of the session interrupts never resolves', async () => {
  jest.useFakeTimers();
  const before = jest.fn();
  const after = jest.fn();
  void timeout(500).then(before);
  await jest.advanceTimersByTimeAsync(500);
  void timeout(500).then(after);
  dropWaits();
  await jest.advanceTimersByTimeAsync(5000);
  expect([before.mock.calls.length, after.mock.calls.length]).toEqual([1, 0]);
  jest.useRealTimers();
});

test.each([
  ['luTransferencia-Ana.pdf', 'luTransferencia-Ana.pdf'],
  ['../../etc/passwd', '-.-..-etc-passwd'],
  ['..\\a\u0000\n.pdf', '-.-a--.pdf'],
])('a document called %j is written as %j', async (name, written) => {
  await writeFile(name, 'JVBERi0=', name);
  expect(write).toHaveBeenCalledWith(written, 'JVBERi0=', written);
});
