import { FlowTypes } from '@/constants/FlowTypes';

import { FlowStatusService } from '../FlowStatusService';
import { unlessClosed } from './unlessClosed';

const failure = new Error('down');

test.each([
  ['open', 'ENABLED', 'cards', { answer: 'cards' }],
  ['open, with data that fails', 'ENABLED', failure, failure],
  ['closed', 'DISABLED', 'cards', { notice: { title: 'Información', body: 'Vuelve mañana' } }],
  ['closed, with data that fails', 'DISABLED', failure, { notice: expect.anything() }],
] as const)('a feature that is %s', async (_, flowStatusType, data, told) => {
  const description = 'Vuelve mañana';
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType, description });
  const asked = unlessClosed(FlowTypes.CREDIT_CARDS, async () => {
    if (data === failure) throw failure;
    return data;
  });
  expect(await asked.catch((error) => error)).toEqual(told);
});
