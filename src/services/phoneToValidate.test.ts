import { httpInstance } from './http/httpInstance';
import { phoneToValidate } from './phoneToValidate';

const request = jest.spyOn(httpInstance, 'request');
const refusal = (status: number) => async () => {
  throw { response: { status, data: '' } };
};

test.each([
  ['refuses with 404', refusal(404)],
  ['answers with nothing', async () => ({ data: '' })],
])('a customer for whom the bank %s has no phone yet, and can add one', async (_, answer) => {
  request.mockImplementation(answer);
  expect(await phoneToValidate()).toMatchObject({ areaCode: '', number: '' });
});

test('a phone that can’t be loaded doesn’t count as missing', async () => {
  request.mockImplementation(refusal(500));
  await expect(phoneToValidate()).rejects.toMatchObject({ status: 500 });
});
