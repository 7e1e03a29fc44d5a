import SessionStore from '@/store/SessionStore';

import { handleEdgeServiceError } from './handleEdgeServiceError';
import { Request } from './http/Request';
import { ServiceError } from './http/ServiceError';
import { TooltipService } from './TooltipService';

jest.mock('./handleEdgeServiceError');
const answer = jest.spyOn(Request.prototype, 'execute');

const load = async (help: unknown) => {
  answer.mockResolvedValue({ help });
  await TooltipService.loadTooltip();
  return SessionStore.help;
};

test.each([
  [{ in_info_body: 'Cuerpo', in_info_footer: 'Pie' }, 'Cuerpo\n\nPie'],
  [{ in_info_footer: 'Pie' }, 'Pie'],
  [undefined, ''],
])('for the texts %j, the help about transfers is %j', async (transfers, text) => {
  expect(await load({ transfers })).toMatchObject({ transfersHelp: text });
});

test('the referrals always have a help text', async () => {
  expect((await load({ referralHelp: 'Propia' })).referralHelp).toBe('Propia');
  expect((await load({ referralHelp: '' })).referralHelp).toMatch(/^La acreditación del dinero no afectará/);
});

test('an answer without help texts, or a failure, keeps those that are loaded', async () => {
  const known = await load({ loans: 'Ayuda' });
  expect(await load(undefined)).toBe(known);
  answer.mockRejectedValue(new ServiceError(503));
  await TooltipService.loadTooltip();
  expect(SessionStore.help).toBe(known);
});

test('whoever needs the help texts gets on without one that the bank lacks, but not before they have loaded', async () => {
  SessionStore.help = {};
  answer.mockClear().mockRejectedValueOnce(new ServiceError(503)).mockResolvedValueOnce({});
  await expect(TooltipService.need()).rejects.toThrow();
  await expect(TooltipService.need()).rejects.toThrow();
  answer.mockResolvedValue({ help: {} });
  expect((await TooltipService.need()).fixedTerms?.legalText).toBeUndefined();
  await TooltipService.need();
  expect(answer).toHaveBeenCalledTimes(3);
});

test('a failure is shown before the login, but not during a session', async () => {
  const [before, inside] = [new ServiceError(503), new ServiceError(503)];
  answer.mockRejectedValue(before);
  await TooltipService.loadTooltip();
  expect(handleEdgeServiceError).toHaveBeenLastCalledWith(before);
  SessionStore.user.token = 'live';
  answer.mockRejectedValue(inside);
  await TooltipService.loadTooltip();
  expect(jest.mocked(handleEdgeServiceError).mock.lastCall?.[0]).toBe(before);
});
