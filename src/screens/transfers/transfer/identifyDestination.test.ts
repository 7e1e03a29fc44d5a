import { ContactsService } from '@/services/ContactsService';
import type { ContactInfo, ContactSubAccount, TransferContact } from '@/services/ContactsService.types';
import { ServiceError } from '@/services/http/ServiceError';

import { identifyDestination } from './identifyDestination';

const CBU = '9910007427318765435006';

const saved = { cbu: CBU, alias: 'paula.ferreyra', currency: 'ARS', active: true } as ContactSubAccount;
const contacts = [{ fullName: 'PAULA', subAccounts: [saved] }] as TransferContact[];
const info: ContactInfo = {
  currency: 'ARS',
  active: true,
  bankDescription: 'Banco del Litoral',
  cbu: '9980001130698765433051',
  ownerName: 'CLUB NORTE',
  module: 'CA',
  members: [{ cuit: '30698765433', name: 'CLUB NORTE', personType: 'LEGAL_PERSON', cbu: '' }],
};

const check = jest.spyOn(ContactsService, 'check');
beforeEach(() => check.mockReset().mockResolvedValue(info));

const identify = (text: string, currency: 'ARS' | 'USD' = 'ARS') =>
  identifyDestination({ text, currency, contacts, accounts: [] });

test('a saved destination is found without asking the bank, however its alias is written', async () => {
  for (const text of ['PAULA.Ferreyra', CBU]) {
    expect(await identify(text)).toEqual({ destinationAccount: saved, isNewContact: false });
  }
  expect(check).not.toHaveBeenCalled();
});

test('an unknown alias of a saved account leads to that account', async () => {
  check.mockResolvedValue({ ...info, cbu: CBU });
  expect(await identify('paula.otra')).toEqual({ destinationAccount: saved, isNewContact: false });
});

test('a new destination gets its data from the bank', async () => {
  const destination = { contactName: 'CLUB NORTE', contactDocumentNumber: '30698765433', cbu: info.cbu };
  expect(await identify('CLUB.norte')).toMatchObject({
    isNewContact: true,
    destinationAccount: { ...destination, alias: 'club.norte' },
  });
  expect(check).toHaveBeenCalledWith(expect.objectContaining({ text: 'CLUB.norte' }));
  expect(await identify(info.cbu)).toMatchObject({ destinationAccount: { ...destination, alias: '' } });
});

test.each([
  ['paula.ferreyra', 'USD', info, 'La cuenta destino sólo opera en pesos'],
  ['paula.dolares', 'ARS', { ...info, currency: 'USD' }, 'La cuenta destino sólo opera en dólares'],
  ['club.norte', 'ARS', new ServiceError(404, 'REFERENCE_NOT_EXIST'), 'Alias incorrecto'],
  [CBU.replace('99', '98'), 'ARS', new ServiceError(422, 'CBU_INVALID'), 'CBU inválido'],
  [CBU.replace('99', '98'), 'ARS', new ServiceError(422, 'CVU_NOT_AVAILABLE'), 'CVU no soportado'],
  ['club.norte', 'ARS', new ServiceError(0, 0), 'Intentá de nuevo más tarde.'],
  ['club.norte', 'ARS', new ServiceError(503, 'DOWN'), 'Intentá de nuevo más tarde.'],
  ['club.norte', 'ARS', new ServiceError(429, 'TOO_MANY'), 'Intentá de nuevo más tarde.'],
  ['club.norte', 'ARS', new ServiceError(404, 'UNKNOWN'), 'Alias inválido'],
  ['club.norte', 'ARS', new ServiceError(422), 'Alias inválido'],
  ['club.norte', 'ARS', { ...info, members: [] }, 'Alias inválido'],
] as const)(
  'the destination %s in %s, for which the bank knows %j, is refused with "%s"',
  async (text, currency, answer, message) => {
    if (answer instanceof Error) check.mockRejectedValue(answer);
    else check.mockResolvedValue(answer as ContactInfo);
    expect(await identify(text, currency)).toBe(message);
  },
);
