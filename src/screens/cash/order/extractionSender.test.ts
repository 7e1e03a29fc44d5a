import { CashExtractionService } from '@/services/CashExtractionService';
import { ServiceError } from '@/services/http/ServiceError';
import type { FormattedAccount } from '@/utils/formatAccount';

import { extractionSender } from './extractionSender';

const contact = {
  name: 'Ana',
  lastName: 'Paz',
  documentNumber: '30111222',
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

test('an order goes on if its new contact turns out to be saved already', async () => {
  save.mockRejectedValueOnce(new ServiceError(0));
  save.mockRejectedValue(new ServiceError(409, 'EXTRACTION_CONTACT_ALREADY_EXISTS'));
  const send = extractionSender({ isSaved: false });
  await expect(send(order)).rejects.toThrow();
  expect(create).not.toHaveBeenCalled();
  await send(order);
  expect(create).toHaveBeenCalledTimes(1);
});
