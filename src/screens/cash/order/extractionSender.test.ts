import { CashExtractionService } from '@/services/CashExtractionService';
import { ServiceError } from '@/services/http/ServiceError';
import type { FormattedAccount } from '@/utils/formatAccount';

import { extractionSender } from './extractionSender';

const contact = {
  name: 'Ana',
  lastName: 'Paz',
  documentNumber: '05111222',
  documentType: 'DNI',
  email: 'ana@correo.example',
  active: true,
};
const order = { account: {} as FormattedAccount, contact, amount: 1000, secondFactor: null };

let save: jest.SpyInstance;
let create: jest.SpyInstance;
beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(CashExtractionService, 'getExtractions').mockResolvedValue({ results: [] });
  save = jest.spyOn(CashExtractionService, 'createBeneficiary').mockResolvedValue(undefined);
  create = jest.spyOn(CashExtractionService, 'create').mockResolvedValue(undefined);
});

test('after a refused order a new contact isn’t saved again', async () => {
  const send = extractionSender({ isSaved: false });
  create.mockRejectedValueOnce(new ServiceError(422, 'EXTRACTION_EXCEED_LIMIT'));
  await expect(send(order)).rejects.toThrow();
  await send({ ...order, amount: 500 });
  expect(save).toHaveBeenCalledTimes(1);
  expect(create.mock.calls.map(([, , amount]) => amount)).toEqual([1000, 500]);
});

test.each([
  ['the same contact', contact, 1],
  ['the contact in capitals', { ...contact, name: 'ANA', lastName: 'PAZ' }, 1],
  ['the contact without the zero of their document', { ...contact, documentNumber: '5111222' }, 1],
  ['the contact with an accent and a blank', { ...contact, lastName: 'PÁZ ' }, 1],
  ['one with an accent in their address', { ...contact, email: 'aná@correo.example' }, 0],
  ['one with another address', { ...contact, email: 'ana@otro.example' }, 0],
  ['somebody else with that document', { ...contact, name: 'Mario' }, 0],
])(
  'if the bank turns out to have %s, cash is ordered only for the person who was typed',
  async (_, known, orders) => {
    jest.spyOn(CashExtractionService, 'getBeneficiaries').mockResolvedValue([known]);
    save.mockRejectedValueOnce(new ServiceError(0));
    save.mockRejectedValue(new ServiceError(409, 'EXTRACTION_CONTACT_ALREADY_EXISTS'));
    const send = extractionSender({ isSaved: false });
    await expect(send(order)).rejects.toThrow();
    expect(create).not.toHaveBeenCalled();
    await send(order).catch(() => undefined);
    expect(create).toHaveBeenCalledTimes(orders);
  },
);
