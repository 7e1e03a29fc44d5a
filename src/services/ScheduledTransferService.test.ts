import { Request } from './http/Request';
import { ScheduledTransferService } from './ScheduledTransferService';
import type { ScheduledTransferRequest } from './ScheduledTransferService.types';

const bank = jest.spyOn(Request.prototype, 'execute').mockResolvedValue({});
const lastRequest = () => bank.mock.contexts.at(-1) as unknown as { body: object; url: string };

const cbu = '3'.repeat(22);
const transfer = {
  amount: 1500.5,
  account: { cbu: '1'.repeat(22), currency: 'ARS' },
  reason: { code: 'RENT', value: 'RENT' },
  ejecutionDate: '2027-01-31',
  programmableType: 'MONTH',
  tokenValidate: null,
};

test.each([
  [cbu, 'CBU', undefined],
  ['3'.repeat(21), 'ALIAS', ''],
  ['club.norte', 'ALIAS', 'club@norte.example'],
])(
  'a transfer to %s is scheduled with the reference %s and the typed e-mail',
  async (to, reference, email) => {
    const beneficiary = { cbu: to, contactName: 'CLUB NORTE', contactDocumentNumber: '30698765433' };
    const request = { ...transfer, beneficiary, contactEmail: email } as unknown as ScheduledTransferRequest;
    await ScheduledTransferService.create(request);
    expect(lastRequest().body).toEqual({
      amount: 1500.5,
      concept: 'RENT',
      contactEmail: email,
      contactFullName: 'CLUB NORTE',
      currency: 'ARS',
      destinationCBU: to,
      destinationDocumentNumber: '30698765433',
      ejecutionDate: '2027-01-31',
      originCBU: '1'.repeat(22),
      programmableType: 'MONTH',
      reference,
    });
  },
);

test('special characters in an id reach the bank unchanged', async () => {
  await ScheduledTransferService.deleteTransfer('a+b/c=&d');
  expect(new URL(lastRequest().url).searchParams.get('groupProgrammed')).toBe('a+b/c=&d');
  await ScheduledTransferService.makePendingTransfer('123');
  expect(lastRequest().url).toMatch(/programmable\/transfer\/pending\/edit\?transferenceToken=123$/);
});
