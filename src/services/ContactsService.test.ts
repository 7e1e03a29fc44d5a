import { ContactsService } from './ContactsService';
import type { ContactInfo } from './ContactsService.types';
import { Request } from './http/Request';
import type { SavingAccount } from './SavingAccountService.types';

const bank = jest.spyOn(Request.prototype, 'execute').mockResolvedValue({});
const lastRequest = () => bank.mock.contexts.at(-1) as unknown as { body: object; url: string };

const accounts = [
  { currency: 'ARS', cbu: '1'.repeat(22) },
  { currency: 'USD', cbu: '2'.repeat(22) },
] as SavingAccount[];
const cbu = '3'.repeat(22);
const company = { cuit: '30712345671', name: 'SUR S.A.', personType: 'LEGAL_PERSON', cbu };
const beneficiary: ContactInfo = {
  active: true,
  bankDescription: 'Banco de los Andes',
  cbu,
  currency: 'USD',
  members: [company],
  module: 'CA',
  ownerName: 'SUR S.A.',
};

test.each([
  ['Dolares.Sur', 'Dolares.Sur'],
  [cbu, undefined],
])(
  'the contact %s is saved with the currency of the bank’s answer, not with the requested one',
  async (text, alias) => {
    await ContactsService.create({ beneficiary, text, currency: 'ARS', accounts });
    expect(lastRequest().body).toMatchObject({
      documentNumber: '30712345671',
      documentType: 'CUIT',
      descriptionName: '',
      ownContact: false,
      subAccount: { currency: 'USD', cbu, alias },
    });
  },
);

test('no contact is looked up in a currency in which the customer has no account', async () => {
  bank.mockClear();
  await expect(ContactsService.check({ text: 'alias.sur', currency: 'EUR', accounts })).rejects.toThrow();
  expect(bank).not.toHaveBeenCalled();
});

test('deleted accounts leave the contacts, and nobody is left without a name or a list of accounts', async () => {
  const [live, deleted] = [
    { token: 'live', contactName: '' },
    { token: 'deleted', active: false },
  ];
  bank.mockResolvedValueOnce([
    { fullName: 'ZOE', subAccounts: [deleted, live] },
    { fullName: 'BETO', subAccounts: [deleted] },
    { fullName: 'ANA' },
    { subAccounts: [live] },
  ]);
  const contacts = await ContactsService.get();
  expect(contacts.map(({ fullName, subAccounts }) => [fullName, subAccounts.length])).toEqual([
    ['', 1],
    ['ANA', 0],
    ['ZOE', 1],
  ]);
  expect(contacts[2]?.subAccounts).toMatchObject([{ token: 'live', contactName: 'ZOE' }]);
});

test('an account without an owner’s name has that of its holder', async () => {
  bank.mockResolvedValueOnce({ cbu, members: [company], ownerName: '' });
  const info = await ContactsService.check({ text: 'alias.sur', currency: 'ARS', accounts });
  expect(info.ownerName).toBe('SUR S.A.');
});
