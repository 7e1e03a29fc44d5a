import { FlowTypes } from '@/constants/FlowTypes';

import { FlowStatusService } from '../FlowStatusService';
import { unlessClosed } from './unlessClosed';

const failure = new Error('down');

test.each([
  ['open returns its data', 'ENABLED', 'cards', { answer: 'cards' }],
  ['open throws if its data fails to load', 'ENABLED', failure, failure],
  ['closed has a notice', 'DISABLED', 'cards', { notice: { title: 'Información', body: 'Vuelve mañana' } }],
  ['closed has a notice even if its data fails', 'DISABLED', failure, { notice: expect.anything() }],
] as const)('a feature that is %s', async (_, flowStatusType, data, told) => {
  const description = 'Vuelve mañana';
  jest.spyOn(FlowStatusService, 'isFlowEnabled').mockResolvedValue({ flowStatusType, description });
  const asked = unlessClosed(FlowTypes.CREDIT_CARDS, async () => {
    if (data === failure) throw failure;
    return data;
  });
  expect(await asked.catch((error) => error)).toEqual(told);
});
