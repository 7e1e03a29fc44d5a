import { FlowTypes } from '@/constants/FlowTypes';

import { FlowStatusService } from './FlowStatusService';
import { noticeOf } from './flowStatus/noticeOf';
import { Request } from './http/Request';
import { ServiceError } from './http/ServiceError';

const answer = jest.spyOn(Request.prototype, 'execute');

test.each([
  ['the bank can’t be reached', () => answer.mockRejectedValue(new ServiceError(0))],
  ['the bank answers with a web page', () => answer.mockResolvedValue('<html></html>')],
  ['the answer is empty', () => answer.mockResolvedValue(null)],
  ['the call hangs', () => answer.mockReturnValue(new Promise(() => undefined))],
])('when %s, features stay open, except those that are closed by default', async (_, arrange) => {
  jest.useFakeTimers();
  arrange();
  const flows = [FlowTypes.TRANSFERS, FlowTypes.LOGIN, FlowTypes.REFERRALS, FlowTypes.DOLAR_MEP_ACCREDIT];
  const answers = Promise.all(flows.map(FlowStatusService.isFlowEnabled));
  await jest.advanceTimersByTimeAsync(10_000);
  const open = (await answers).map(({ flowStatusType }) => flowStatusType === 'ENABLED');
  expect(open).toEqual([true, true, false, false]);
  jest.useRealTimers();
});

test('the bank’s answer is returned unchanged', async () => {
  const off = { flowStatusType: 'DISABLED', description: 'Volvemos a las 8' };
  answer.mockResolvedValue(off);
  expect(await FlowStatusService.isFlowEnabled(FlowTypes.TRANSFERS)).toEqual(off);
});

test.each([
  ['Volvemos a las 8', { title: 'Información', body: 'Volvemos a las 8' }],
  [undefined, { title: 'Información', body: 'No se ha podido realizar\nla operación' }],
  ['{"title":"Feriado","body":"Volvemos mañana"}', { title: 'Feriado', body: 'Volvemos mañana' }],
  ['8', { title: '', body: '' }],
  ['null', { title: '', body: '' }],
])('the description %j gives the notice %j', (description, notice) => {
  expect(noticeOf(description)).toEqual(notice);
});
